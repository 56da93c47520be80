using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The line of light that ties the parts of a boss together. One object draws as many of them as the boss has.</summary>
public sealed class BossLine
{
    private const float kThickness = 7f;

    private StgDrawEntity? m_line_entity;

    public void Load() => m_line_entity ??= CmnResource.Instance.GetEmyDrawEntity(CmnEmyResourceType.kBoss01Line, isFromPool: false);

    public void TearDown() => StgDrawEntity.SafeTearDown(ref m_line_entity);

    public void Draw(Vector2 from, Vector2 to)
    {
        StgDrawEntity line = m_line_entity!;
        Vector2 way = to - from;
        Vector2 scale = new Vector2(kThickness, way.Length()) / line.m_size;
        int angle = way.CalcAngle() - VclMath.kAngle90; // the picture runs from top to bottom
        line.PresetDraw(VcgBlendMode.kNormal);
        line.Draw(new Point3f(from + way * 0.5f, 0f), scale, angle, uint.MaxValue);
    }
}
