using Quorvane.App;
using Quorvane.Game;
using Quorvane.Menu;
using Quorvane.Stg;
using Quorvane.Tests.Game;

namespace Quorvane.Tests.Content;

/// <summary>
/// What the missions of a stage ask for must be in the stage. Players find out, whom nothing can hurt: one destroys all that
/// comes, as fast as a ship can and now and then with a bomb, one leaves everybody alone, one takes a boss apart, two try all
/// specials, one only breaks red ones, once the air is full of shots, and one keeps the bombs for that. They play on the
/// highest difficulty that the game offers for the stage.
/// </summary>
[Collection(PlayRoom.kName)]
public class StageMissionTests(PlayRoom room)
{
    private const float kAimFrames = 30f;
    private const float kFramesPerLife = 0.6f; // with a common ship
    private const int kEnemiesPerBomb = 4;
    private const float kSiegeFrames = 1500f; // for an act whose parts come back
    private const float kTwinFrames = 345f;
    private const int kFramesPerBomb = 600; // carriers bring new ones
    private const int kBombFrames = 120;
    private const int kCrowd = 30; // worth being hit in
    private const int kFramesPerSpecial = 100;
    private const float kHarvestFrames = 180f; // a red one hangs for four seconds
    private const float kFullGauge = 100_000f;
    private const int kLongestPlay = 6 * 60 * 60; // the longest boss takes four minutes to give up, behind a minute of waves

    private static readonly GmPlySpecialType[] s_allSpecials = Enum.GetValues<GmPlySpecialType>()
        .Where(static special => special is >= 0 and < GmPlySpecialType.kNum).Distinct().ToArray();

    private static readonly GmPlySpecialType[] s_specialsAgainstShots =
    [
        GmPlySpecialType.kBlade, GmPlySpecialType.kBarrier, GmPlySpecialType.kHyper, GmPlySpecialType.kHomingLaser,
        GmPlySpecialType.kBlade, GmPlySpecialType.kTime,
    ];

    private static readonly Action[] s_players =
    [
        DestroyAll, static () => { }, Besiege, static () => UseSpecials(s_allSpecials),
        static () => UseSpecials(s_specialsAgainstShots), Harvest, BombFullSkies,
    ];

    private static float s_bombTime = float.MinValue;

    public static TheoryData<int> Stages => new(Enumerable.Range(0, (int)ApStage.kAllChallenge).Where(ApDefinition.IsStage)
        .Where(static stage => ApDefinition.IsChapterModeSeries(ApDefinition.GetGameModeFromStage((ApStage)stage))));

    [Theory]
    [MemberData(nameof(Stages))]
    public void EveryMissionCanBeAchieved(int stage)
    {
        CmnMissionLevelSpec missions = CmnMissionSpec.GetLevelSpec(stage);
        int count = CmnMissionSpec.GetMissionNum(missions);
        uint achieved = 0;
        foreach (Action player in s_players)
        {
            if (achieved != (1u << count) - 1) achieved |= Play(stage, missions, player).Achieved;
        }
        foreach (ApPlayerType ship in FindLoneShips(missions)) achieved |= Play(stage, missions, static () => { }, loneShip: ship).Achieved;
        Assert.Empty(missions.m_mission.Take(count).Where((_, i) => (achieved & 1u << i) == 0)
            .Select(static mission => $"{mission.m_type} {mission.m_param_u32[0]}"));
    }

    /// <summary>A time asks for something: who shoots well keeps it with room to spare, and who lets the last ones live is late.</summary>
    [Theory]
    [InlineData(28)]
    [InlineData(31)]
    [InlineData(32)]
    [InlineData(38)]
    public void OnlyWhoShootsIsInTime(int stage)
    {
        const float reserve = 2f;
        CmnMissionLevelSpec missions = CmnMissionSpec.GetLevelSpec(stage);
        uint limit = missions.m_mission.First(static mission => mission.m_type == CmnMissionType.kClear_Time).m_param_u32[0];
        Assert.InRange(Play(stage, missions, DestroyAll).Seconds, 0f, limit - reserve);
        Assert.InRange(Play(stage, missions, static () => { }).Seconds, limit + 0.01f, float.MaxValue);
    }

    /// <summary>A bit for each achieved mission, and how long the play took.</summary>
    private readonly record struct Outcome(uint Achieved, float Seconds);

    private Outcome Play(
        int stage, CmnMissionLevelSpec missions, Action act, ApPlayerType? loneShip = null)
    {
        Outcome outcome = default;
        room.Play(
            world =>
            {
                GmStats.Instance.SetPlayerType(GmMain.Instance.GetSpec().m_player_type);
                world.StartLevel();
                int frames = 0;
                for (; GmMain.Instance.GetGameEndType() == GmGameEndType.kNone; frames++)
                {
                    Assert.True(frames < kLongestPlay, "The stage never ends.");
                    world.Player.IsInvincible = true;
                    world.Step();
                    act();
                }
                GmMain.Instance.ApplyStatsAtEnd();
                GmMission.Instance.UpdateOnEnd();
                outcome = new Outcome(GmMission.Instance.UpdateOnClear(), GmStats.Instance.GetElapsedGameTime());
            },
            spec =>
            {
                spec.m_stage = spec.m_start_stage = (ApStage)stage;
                spec.m_game_mode = ApDefinition.GetGameModeFromStage(spec.m_stage);
                spec.m_mission_spec = missions;
                spec.m_difficulty = MnPlySelectWindow.GetDifficulties(spec.m_game_mode)[^1];
                if (loneShip is { } ship) (spec.m_player_type[0], spec.m_player_type[1]) = (ship, ApPlayerType.kNone);
            });
        return outcome;
    }

    /// <summary>Those with which a stage is to be cleared alone.</summary>
    private static IEnumerable<ApPlayerType> FindLoneShips(CmnMissionLevelSpec missions)
    {
        if (missions.m_mission.Any(static unit => unit.m_type == CmnMissionType.kClear_NoMissNoBomb_Laser)) yield return ApPlayerType.kLaser;
        if (missions.m_mission.Any(static unit => unit.m_type == CmnMissionType.kClear_NoMissNoBomb_Wide)) yield return ApPlayerType.kWide;
    }

    /// <summary>Parts first, then the core, under Spark and with a bomb.</summary>
    private static void Besiege()
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        GmPlayer ship = GmWorld.Instance.Player;
        if (!ship.IsSpHyper()) ship.StartSpHyper();
        Bomb(ship);
        if (enemies.Count >= kCrowd && GmStats.Instance.GetUseAutoBombCount() == 0) ship.OnUseAutoBomb();
        bool hasParts = false;
        for (int i = 0; i < enemies.Count; i++) hasParts |= enemies[i] is { IsDead: false, Behavior: GmBossPartsBehavior, Life: > 0f };
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            bool isWaiting = enemy is GmBoss && (hasParts || enemy.Behavior!.StateTime < kSiegeFrames);
            if (!isWaiting && !IsTwinLate(enemy)) Strike(enemy);
        }
    }

    /// <summary>The first of the battleship's two small ships is spared until the second comes, so that both fall together.</summary>
    private static bool IsTwinLate(GmEnemy enemy) =>
        enemy.GetEnemyType() == GmEnemyType.kBoss02ReMini00 && enemy.Behavior!.StateTime < kTwinFrames;

    /// <summary>One after another under Spark, and bombs for what is left.</summary>
    private static void UseSpecials(GmPlySpecialType[] specials)
    {
        GmPlayer ship = GmWorld.Instance.Player;
        if (!ship.IsSpHyper()) ship.StartSpHyper();
        int frame = (int)ship.Time;
        if (frame % kFramesPerSpecial == 0)
        {
            GmPlySpecialType special = specials[frame / kFramesPerSpecial % specials.Length];
            ship.AddSpGauge(special, kFullGauge, affectLvUp: false);
            ship.UseSpecial(special);
        }
        if (!Bomb(ship)) return;
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++) Strike(enemies[i], enemiesPerBomb: 1);
    }

    /// <summary>Whether one goes off now.</summary>
    private static bool Bomb(GmPlayer ship)
    {
        if ((int)ship.Time % kFramesPerBomb >= kBombFrames) return false;
        Burn(ship);
        return true;
    }

    /// <summary>Lets all live, and breaks the red ones when the air is full of shots.</summary>
    private static void Harvest()
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            if (enemy.GetEnemyType() == GmEnemyType.kA10 && enemy.Behavior!.StateTime >= kHarvestFrames) Strike(enemy);
        }
    }

    private static void Burn(GmPlayer ship)
    {
        const float reach = 250f;
        StgKit.VanishEnemyBulletByBomb(ship.GetGlobalPos2f(), reach, (int)GmStatsBulletCancelType.kBomb);
    }

    /// <summary>With no more bombs than a ship can hold.</summary>
    private static void BombFullSkies()
    {
        const int fullSky = 170;
        const int mostBombs = 5;
        GmPlayer ship = GmWorld.Instance.Player;
        if (ship.Time < s_bombTime) s_bombTime = float.MinValue; // of the play before
        if (ship.Time < s_bombTime + kBombFrames)
        {
            Burn(ship);
            return;
        }
        if (GmWorld.Instance.EnemyBullets.Count < fullSky || GmStats.Instance.GetUseBombCount() >= mostBombs) return;
        GmStats.Instance.NotifyUseBomb();
        s_bombTime = ship.Time;
    }

    private static void DestroyAll()
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++) Strike(enemies[i]);
    }

    /// <summary>Destroys what the ship has fired at for long enough.</summary>
    private static void Strike(GmEnemy enemy, int enemiesPerBomb = kEnemiesPerBomb)
    {
        bool isRipe = enemy.Behavior is { State: StgObjBehaviorStateType.kNormal } && enemy.Time >= kAimFrames + kFramesPerLife * enemy.LifeMax;
        if (!isRipe || enemy.IsDead || GmWorldDefinition.IsOutOfWorldRange(StgEnvironment.WorldSize, enemy.Rect)) return;
        if (GmStats.Instance.GetDestructionCount() % enemiesPerBomb == 0)
        {
            GmStats.Instance.NotifyUseBomb();
            enemy.Attr |= StgObject.Attribute.kAttackedByBomb;
        }
        enemy.Damage(enemy.Life);
    }
}
