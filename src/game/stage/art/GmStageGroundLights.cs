namespace Quorvane.Game;

/// <summary>Spots of light on the ground, which pass with it: where somebody has stepped, or what is about to open.</summary>
internal sealed class GmStageGroundLights
{
    private const int kMost = 40;
    private const float kRim = 1.35f; // of the radius

    private readonly Light[] m_lights = new Light[kMost];
    private int m_next;

    /// <summary>When there are too many, the oldest goes.</summary>
    public void Add(Vector3 place, float radius, Color4f color, float growFrames, float fadeFrames)
    {
        m_lights[m_next] = new Light(place, radius, color, growFrames, growFrames + fadeFrames, Time: 0f);
        m_next = (m_next + 1) % kMost;
    }

    public void Update(float elapsed, float way)
    {
        foreach (ref Light light in m_lights.AsSpan())
            light = light with { Time = light.Time + elapsed, Place = light.Place - new Vector3(0f, 0f, way) };
    }

    public void Draw()
    {
        bool hasBegun = false;
        foreach (ref readonly Light light in m_lights.AsSpan())
        {
            if (light.Time >= light.End) continue;
            if (!hasBegun) GmStageGlow.Begin();
            hasBegun = true;
            float strength = light.Time < light.Grown ? light.Time / light.Grown : (light.End - light.Time) / (light.End - light.Grown);
            Color4f color = light.Color with { a = light.Color.a * strength };
            GmStageGlow.Draw(light.Place, Vector3.UnitX, Vector3.UnitZ, light.Radius, kRim * light.Radius, color, core: 1f);
        }
    }

    private readonly record struct Light(Vector3 Place, float Radius, Color4f Color, float Grown, float End, float Time);
}
