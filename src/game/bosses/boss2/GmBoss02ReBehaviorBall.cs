/*
 * Adds a random camera shake and an impact sound when the ball enters its normal state, and on its
 * death spawns further enemies that fly apart from where it was.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Game;

/// <summary>A ball of the remix. From normal on, three blocks fly out of a broken one.</summary>
public sealed class GmBoss02ReBehaviorBall(StgObject obj) : GmBoss02BehaviorBall(obj)
{
    protected override void SetupNormal()
    {
        base.SetupNormal();
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeS, 10f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
    }

    protected override void SetupDead()
    {
        const int blocks = 3;
        base.SetupDead();
        if (Difficulty < ApDifficulty.kNormal) return;
        for (int i = 0; i < blocks; i++)
        {
            // The angles are a third of a circle apart: 0, 120 and 240 degrees, each at speed 1.
            var course = new GmEnemyCreateSpecWork(360f / blocks * i, 1f);
            EnemyWords.Spawn(GmEnemyType.kOM01, m_enemy!.GetGlobalPos2f(), course);
        }
    }
}
