/*
 * Draws enemies by bucket and, in a separate step, the marks over them: outlines and life labels.
 * DrawEnemies takes a range of buckets, so that the layer code can put other objects between two
 * ranges. DrawEnemyMarks instead walks the unsorted main list and chooses one outline style for
 * the whole frame. The labels' lines share one draw state, while their figures gather in
 * FontLayer1 and are drawn after the last label.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// Enemies, their outlines, and the labels with their life.
public sealed partial class GmWorld
{
    // Packed, red in the lowest byte
    private const uint kEmyOutlineColor_Damaged = 0xFF5190F0;
    private const uint kEmyOutlineColor_Bombing = 0xFF000BB2;
    private const uint kEmyOutlineColor_TheWorld = 0xFF0000CC;
    /// <summary>
    /// The same red as above with 0x40 in the top byte, 64 of 255, so about a quarter as opaque.
    /// </summary>
    private const uint kEmyOutlineColor_TheWorld_Invincible = 0x400000CC;
    private const uint kEmyOutlineColor_TheWorld_Damaged = 0xFF88D4FF;
    private const uint kLifeColor = 0xFF00FF00;
    private const uint kLifeColorInTheWorld = 0xFFFF8300;

    /// <summary>
    /// The largest number that fits the four characters of a label.
    /// </summary>
    private const float kLifeMax = 9999f;
    private const float kLifeFigureHeight = 12f;
    /// <summary>
    /// Of 5 counts the label shows on 3: 0, 1 and 2 are on, 3 and 4 off.
    /// </summary>
    private const int kLifeBlink = 5;
    private const int kLifeBlinkOn = 3;
    private const int kLifeJump = 64;

    private static readonly Vector2 kLifeLineTo = new(11f, 11f);
    private static readonly Vector2 kLifeTextAt = new(17f, 5f);
    private const float kLifeLineLength = 34f;

    /// <summary>
    /// Both ends are included, so the same priority given twice draws just that bucket.
    /// </summary>
    private void DrawEnemies(int firstBucket, int lastBucket)
    {
        if (!IsDrawn(GmWorldDrawFlag.kEnemy)) return;
        for (int i = firstBucket; i <= lastBucket; i++)
        {
            VclBuffer<GmEnemy> enemies = m_enemy_drawing_array[i];
            if (enemies.Count == 0) continue;
            // The glow of the whole bucket goes first, so it can't cover the body of a neighbour.
            DrawEnemyBackGlow(enemies);
            GmEnemy.DrawPolySprite(enemies, i);
            GmEnemy.DrawBody(enemies, i);
        }
    }

    private static void DrawEnemyBackGlow(VclBuffer<GmEnemy> enemies)
    {
        bool isAll = GraphicsQuality > (int)ApGraphicsQuality.kLow;
        bool isPrepared = false;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            // At low quality and below, only enemies that insist on their glow keep it. There is
            // no test for being in sight here.
            if (enemy.IsRemoving || (!isAll && !enemy.AlwaysDrawBackGlow)) continue;
            if (!isPrepared) isPrepared = enemy.PresetDrawBackGlow();
            enemy.DrawBackGlow();
        }
    }

    private void DrawEnemyMarks()
    {
        BeginCamera(m_camera_sub);
        // The styles exclude one another, and standing time wins over a bomb.
        if (IsTheWorldEffect) DrawOutlinesInTheWorld();
        else if (m_player.IsBombing()) DrawOutlinesInBomb();
        else DrawOutlinesOfDamaged();
        DrawEnemyLives();
        EndCamera();
    }

    private void DrawOutlinesInTheWorld()
    {
        bool isPrepared = false;
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            if (!IsMarked(enemy)) continue;
            bool isAppearing = enemy.Behavior is { State: StgObjBehaviorStateType.kAppear };
            // Only appearing and normal enemies get past here; one without behaviour fails both
            // tests.
            if (!isAppearing && enemy.Behavior is not { State: StgObjBehaviorStateType.kNormal }) continue;
            // The order decides: an invincible or appearing enemy stays faint even while it has
            // the damage colour.
            uint color = enemy.IsInvincible || isAppearing ? kEmyOutlineColor_TheWorld_Invincible
                : enemy.HasAttr(StgObject.Attribute.kDamageColor) ? kEmyOutlineColor_TheWorld_Damaged
                : kEmyOutlineColor_TheWorld;
            if (!isPrepared) isPrepared = enemy.PresetDrawOutlineInTheWorld();
            enemy.DrawOutline(color);
        }
    }

    private void DrawOutlinesInBomb()
    {
        bool isPrepared = false;
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            // During a bomb every markable enemy in its normal state is outlined, damaged or not;
            // damage only changes the colour.
            if (!IsMarked(enemy) || enemy.Behavior is not { State: StgObjBehaviorStateType.kNormal }) continue;
            if (!isPrepared) isPrepared = enemy.PresetDrawOutline();
            bool isDamaged = enemy.HasAttr(StgObject.Attribute.kDamageColor);
            enemy.DrawOutline(isDamaged ? kEmyOutlineColor_Damaged : kEmyOutlineColor_Bombing);
        }
    }

    private void DrawOutlinesOfDamaged()
    {
        bool isPrepared = false;
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            // The damage colour alone decides here; the behaviour's state isn't asked.
            if (!IsMarked(enemy) || !enemy.HasAttr(StgObject.Attribute.kDamageColor)) continue;
            if (!isPrepared) isPrepared = enemy.PresetDrawOutline();
            enemy.DrawOutline(kEmyOutlineColor_Damaged);
        }
    }

    private void DrawEnemyLives()
    {
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        if (enemies.Count == 0) return;
        uint color = IsTheWorldEffect ? kLifeColorInTheWorld : kLifeColor;
        FontLayer1.ColorU32 = color;
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = VcgBlendMode.kAdd;
        VcgDraw.Texture = 0;
        // Lets the first line open a new draw with the state set above; DrawEnemyLife then
        // switches to appending.
        VcgDraw.ForceAppend = false;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (HasLifeLabel(enemies[i])) DrawEnemyLife(enemies[i], color);
        }
        // Ends the joined lines before the figures are drawn.
        VcgDraw.ForceAppend = false;
        FontLayer1.FastDrawAndClear(VcgBlendMode.kAdd);
    }

    /// <summary>Blinks while the enemy takes damage, and while time stands still for all that can be hit.</summary>
    private bool HasLifeLabel(GmEnemy enemy)
    {
        // Zero life still has a label, 0000; only negative life has none. This also keeps a minus
        // sign out of the four characters.
        if (!IsMarked(enemy) || enemy.Life < 0f) return false;
        if (enemy.Behavior is not { State: StgObjBehaviorStateType.kNormal } behavior) return false;
        if (behavior.StateCount % kLifeBlink >= kLifeBlinkOn) return false;
        return IsTheWorldEffect ? !enemy.IsInvincible : enemy.HasAttr(StgObject.Attribute.kDamageColor);
    }

    private void DrawEnemyLife(GmEnemy enemy, uint color)
    {
        // A size of (40, 20) around (100, 100) gives a box from (80, 90) to (120, 110). The
        // pointer runs to (131, 121) and on to (165, 121), and the figures are placed at (137,
        // 115).
        Vector2 half = enemy.GetLifeRectSize() / 2f;
        Vector2 center = enemy.GetGlobalPos2f();
        Vector2 tl = center - half;
        Vector2 br = center + half;
        Vector2 corner = br + kLifeLineTo;
        VcgDrawUtil.DrawLineVertex2d(tl.X, tl.Y, br.X, tl.Y, 0f, color);
        VcgDraw.ForceAppend = true; // all labels are one draw
        VcgDrawUtil.DrawLineVertex2d(br.X, tl.Y, br.X, br.Y, 0f, color);
        VcgDrawUtil.DrawLineVertex2d(br.X, br.Y, tl.X, br.Y, 0f, color);
        VcgDrawUtil.DrawLineVertex2d(tl.X, br.Y, tl.X, tl.Y, 0f, color);
        VcgDrawUtil.DrawLineVertex2d(br, corner, 0f, color);
        VcgDrawUtil.DrawLineVertex2d(corner, corner + new Vector2(kLifeLineLength, 0f), 0f, color);

        // Life is shown in tenths without a point, padded to four digits: 12.34 becomes 0123, and
        // from 999.9 up it stays 9999.
        Span<char> text = stackalloc char[4];
        ((int)MathF.Min(enemy.Life * 10f, kLifeMax)).TryFormat(text, out int length, "D4");
        // HasLifeLabel has already ruled out a missing behaviour. Besides the beat, the figures
        // double from 12 to 24 high at multiples of 64 that the blink lets through, such as 0 and
        // 192.
        bool isJumping = m_is_enemy_music_beat || enemy.Behavior!.StateCount % kLifeJump == 0;
        FontLayer1.Size = new Vector2(8f, isJumping ? 2f * kLifeFigureHeight : kLifeFigureHeight);
        FontLayer1.Cat(br + kLifeTextAt, text[..length]);
    }

    private static bool IsMarked(GmEnemy enemy) => !enemy.IsRemoving && !enemy.HasAttr(StgObject.Attribute.kNotDraw);
}
