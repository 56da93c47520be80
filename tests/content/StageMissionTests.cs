using Quorvane.App;
using Quorvane.Content;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Game;

namespace Quorvane.Tests.Content;

/// <summary>
/// What the missions of a stage ask for must be in the stage. Two players find out, whom nothing can hurt: one destroys all
/// that comes, as fast as a ship can and now and then with a bomb, and one leaves everybody alone.
/// </summary>
[Collection(PlayRoom.kName)]
public class StageMissionTests(PlayRoom room)
{
    private const float kAimFrames = 30f;
    private const float kFramesPerLife = 0.6f; // with a common ship
    private const int kEnemiesPerBomb = 4;
    private const int kLongestPlay = 4 * 60 * 60; // the last boss alone takes three minutes to give up

    public static TheoryData<int> Stages => new(Enumerable.Range(0, (int)ApStage.kAllChallenge).Where(ApDefinition.IsStage)
        .Where(static stage => ApDefinition.IsChapterModeSeries(ApDefinition.GetGameModeFromStage((ApStage)stage))
            && GmLevelSpecData.GetLevelSpec((ApStage)stage).m_levels.All(HasScript)));

    private static bool HasScript(STG_LEVEL_CONTENT level) =>
        LevelScripts.Names.Contains("SLV/" + level.m_fname);

    [Theory]
    [MemberData(nameof(Stages))]
    public void EveryMissionCanBeAchieved(int stage)
    {
        CmnMissionLevelSpec missions = CmnMissionSpec.GetLevelSpec(stage);
        int count = CmnMissionSpec.GetMissionNum(missions);
        uint achieved = Play(stage, missions, DestroyAll);
        if (achieved != (1u << count) - 1) achieved |= Play(stage, missions, static () => { });
        Assert.Empty(missions.m_mission.Take(count).Where((_, i) => (achieved & 1u << i) == 0)
            .Select(static mission => $"{mission.m_type} {mission.m_param_u32[0]}"));
    }

    /// <summary>Returns a bit for each achieved mission.</summary>
    private uint Play(int stage, CmnMissionLevelSpec missions, Action act)
    {
        uint achieved = 0;
        room.Play(
            world =>
            {
                world.StartLevel();
                int frames = 0;
                for (; GmMain.Instance.GetGameEndType() == GmGameEndType.kNone; frames++)
                {
                    Assert.True(frames < kLongestPlay, "The stage never ends.");
                    world.Player.IsInvincible = true;
                    world.Step();
                    act();
                }
                GmMission.Instance.UpdateOnEnd();
                achieved = GmMission.Instance.UpdateOnClear();
            },
            spec =>
            {
                spec.m_stage = spec.m_start_stage = (ApStage)stage;
                spec.m_game_mode = ApDefinition.GetGameModeFromStage(spec.m_stage);
                spec.m_mission_spec = missions;
            });
        return achieved;
    }

    private static void DestroyAll()
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            bool isRipe = enemy.Behavior is { State: StgObjBehaviorStateType.kNormal } && enemy.Time >= kAimFrames + kFramesPerLife * enemy.LifeMax;
            if (!isRipe || enemy.IsDead || GmWorldDefinition.IsOutOfWorldRange(StgEnvironment.WorldSize, enemy.Rect)) continue;
            if (GmStats.Instance.GetDestructionCount() % kEnemiesPerBomb == 0)
            {
                GmStats.Instance.NotifyUseBomb();
                enemy.Attr |= StgObject.Attribute.kAttackedByBomb;
            }
            enemy.Damage(enemy.Life);
        }
    }
}
