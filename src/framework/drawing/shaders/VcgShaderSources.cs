namespace Quorvane.Framework;

/// <summary>
/// The programs of the graphics card. All but the lines share one vertex part and differ in how they shade:
/// each line of the table is the body of shade(), which gives colour and straight alpha.
/// </summary>
internal static class VcgShaderSources
{
    public const string kVertex = """
        #version 330
        layout(location=0) in vec3 aPos;
        layout(location=1) in vec2 aTex0;
        layout(location=2) in vec3 aNormal;
        layout(location=3) in vec4 aColor;
        layout(location=4) in vec4 aTex1;
        layout(location=5) in vec4 aTex2;
        uniform mat4 uMvp;
        uniform mat4 uModel;
        uniform vec4 _Param_Vec4_0; // of lit surfaces: where the light comes from, and the least of it
        out vec2 vTex0;
        out vec4 vColor;
        out vec4 vTex1;
        out vec4 vTex2;
        out float vLight;
        void main() {
            vTex0 = aTex0;
            vColor = aColor;
            vTex1 = aTex1;
            vTex2 = aTex2;
            vLight = max(dot(normalize(mat3(uModel) * aNormal), _Param_Vec4_0.xyz), _Param_Vec4_0.w);
            gl_Position = uMvp * vec4(aPos, 1.0);
        }
        """;

    private const string kFragmentHead = """
        #version 330
        in vec2 vTex0;
        in vec4 vColor;
        in vec4 vTex1;
        in vec4 vTex2;
        in float vLight;
        uniform sampler2D uTex;
        uniform sampler2D uUnder;
        uniform float uPremul;
        uniform vec4 _Param_Vec4_0;
        uniform vec4 _Param_Vec4_1;
        uniform vec4 _Param_Vec4_2;
        uniform vec2 _Param_Pos0;
        uniform float _Param_Float0;
        out vec4 oColor;
        float grey(vec3 c) { return dot(c, vec3(0.299, 0.587, 0.114)); }
        // A surface under the light, and in the haze of its distance.
        vec4 lit(vec3 c) {
            c *= vColor.rgb * _Param_Vec4_1.rgb * vLight;
            float haze = clamp((1.0 / gl_FragCoord.w - _Param_Pos0.x) * _Param_Pos0.y, 0.0, 1.0) * _Param_Vec4_2.a;
            return vec4(mix(c, _Param_Vec4_2.rgb, haze), vColor.a);
        }
        vec4 tex(vec2 p) { return texture(uTex, p); }
        // The vertex colour tints by its alpha and leaves the texel's own.
        vec4 tint(vec2 p) { return tex(p) * vec4(mix(vec3(1.0), vColor.rgb, vColor.a), 1.0); }
        // A shift of the given length along the way from the centre, round in texture space too.
        vec2 push(float s) {
            float l = length(vTex1.xy);
            return l < 1e-4 ? vec2(0.0) : vec2(vTex1.x, vTex1.y * vTex2.z) / l * s;
        }
        vec4 shade() {
        """;

    private const string kFragmentTail = """
        }
        void main() { vec4 c = shade(); oColor = vec4(c.rgb * mix(1.0, c.a, uPremul), c.a); }
        """;

    private static readonly Dictionary<VcgShaderProgram, string> s_shades = new()
    {
        [VcgShaderProgram.kPrimitive] = "return vColor;",
        [VcgShaderProgram.kPrimitive_DirLight] = "return lit(vec3(1.0));",
        [VcgShaderProgram.kTexture0] = "return tex(vTex0) * vColor;",
        [VcgShaderProgram.kTexture0_DirLight] = "return lit(tex(vTex0).rgb);",
        [VcgShaderProgram.kTexture0_DirLight_Fade] =
            "return lit(mix(tex(vTex0).rgb, vec3(1.0), _Param_Vec4_1.a));",
        // vTex2.x says how much of the picture's light and dark the colour takes on.
        [VcgShaderProgram.kTexture0_Fade] = """
            vec4 c = tex(vTex0) * vColor;
            float light = mix(1.0, 0.4 + 0.8 * grey(c.rgb), vTex2.x);
            return vec4(mix(c.rgb, vTex1.rgb * light, vTex1.a), c.a);
            """,
        // Texel for pixel: a third cheaper than with a filter.
        [VcgShaderProgram.kTexture0_Copy] =
            "return texelFetch(uTex, ivec2(gl_FragCoord.xy - _Param_Pos0), 0);",
        // Two pictures at once, the upper one premultiplied: cheaper than one after the other.
        [VcgShaderProgram.kTexture0_Over] = """
            vec4 c = tex(vTex0);
            vec3 under = texture(uUnder, vTex0 * _Param_Vec4_0.xy + _Param_Vec4_0.zw).rgb;
            return vec4(c.rgb + under * (1.0 - c.a), 1.0);
            """,
        // As if the picture lay there several times.
        [VcgShaderProgram.kTexture0_Layers] = """
            vec4 c = tex(vTex0) * vColor;
            return vec4(c.rgb, 1.0 - pow(1.0 - c.a, _Param_Float0));
            """,
        // As if the picture threw a faint shadow from each of eight places around it.
        [VcgShaderProgram.kTexture0_SoftShadow] = """
            vec2 far = _Param_Vec4_0.xy;
            vec2 near = far * 0.5;
            float sum = tex(vTex0 + vec2(-far.x, -far.y * 0.42)).a + tex(vTex0 + vec2(-far.x * 0.42, far.y)).a
                + tex(vTex0 + vec2(far.x, far.y * 0.42)).a + tex(vTex0 + vec2(far.x * 0.42, -far.y)).a
                + tex(vTex0 + vec2(-near.x, -near.y * 0.42)).a + tex(vTex0 + vec2(-near.x * 0.42, near.y)).a
                + tex(vTex0 + vec2(near.x, near.y * 0.42)).a + tex(vTex0 + vec2(near.x * 0.42, -near.y)).a;
            return vec4(0.0, 0.0, 0.0, 1.0 - pow(1.0 - _Param_Float0, sum));
            """,
        [VcgShaderProgram.kTexture0_Saturation] = """
            vec4 c = tex(vTex0) * vColor;
            return vec4(max(mix(vec3(grey(c.rgb)), c.rgb, _Param_Float0), 0.0), c.a);
            """,
        [VcgShaderProgram.kTexture0_Mono] = """
            vec4 c = tex(vTex0) * vColor;
            return vec4(mix(c.rgb, vec3(grey(c.rgb)), _Param_Float0), c.a);
            """,
        [VcgShaderProgram.kTexture0_Mono_Negaposi] = """
            vec4 c = tex(vTex0) * vColor;
            return vec4(mix(c.rgb, vec3(max(c.a - grey(c.rgb), 0.0)), _Param_Float0), c.a);
            """,
        [VcgShaderProgram.kTexture0_Mono_Gradation] = """
            vec4 c = tex(vTex0) * vColor;
            float radius = length((vTex0 - _Param_Pos0) * _Param_Vec4_0.xy);
            float blend = min(radius * _Param_Vec4_0.w, 1.0) * _Param_Vec4_0.z;
            return vec4(mix(c.rgb, vec3(grey(c.rgb)), blend), c.a);
            """,
        [VcgShaderProgram.kTexture0_Mosaic] =
            "return tex((floor(vTex0 * _Param_Vec4_0.xy) + 0.5) * _Param_Vec4_0.zw) * vColor;",
        // Rings run outward and rest in the centre and at the rim.
        [VcgShaderProgram.kTexture0_Ripple] = """
            float d = length(vTex1.xy);
            float height = vTex1.z * 0.6 * d * max(1.0 - d, 0.0) * sin(vTex2.x * d - vTex2.y);
            return tex(vTex0 + push(height)) * vColor;
            """,
        // Five taps toward the centre.
        [VcgShaderProgram.kTexture0_RadialBlur] = """
            vec2 s = (_Param_Vec4_0.xy - vTex0) * _Param_Vec4_0.z;
            vec4 sum = tex(vTex0) * _Param_Vec4_0.w;
            for (int i = 0; i < 4; i++) sum += tex(vTex0 + s * float(i + 1)) * _Param_Vec4_1[i];
            return sum * vColor;
            """,
        [VcgShaderProgram.kTexture0_CircleDistortion] = "return tint(vTex0 - push(vTex1.z * sin(vTex2.x * vTex1.w)));",
        [VcgShaderProgram.kTexture0_CircleDistortionSimple] = "return tint(vTex0);",
        // Rows of texels jump sideways, the red ones further.
        [VcgShaderProgram.kTexture0_Glitch_0] = """
            float random = fract(sin(floor(vTex0.y * 96.0) * 12.9898) * 43758.5453) * 2.0 - 1.0;
            float shift = _Param_Float0 * random * step(0.5, abs(random));
            vec4 c = tex(vTex0 + vec2(shift, 0.0));
            c.r = tex(vTex0 + vec2(shift + _Param_Float0 * 0.25, 0.0)).r;
            return c * vColor;
            """,
        [VcgShaderProgram.kTexture0_Threshold3] = """
            vec4 c = tex(vTex0) * vColor;
            float l = grey(c.rgb);
            vec4 band = l < _Param_Pos0.x ? _Param_Vec4_0 : (l < _Param_Pos0.y ? _Param_Vec4_1 : _Param_Vec4_2);
            return vec4(band.rgb, c.a * band.a);
            """,
    };

    /// <summary>A program without a shade of its own draws its texture.</summary>
    public static string Fragment(VcgShaderProgram program) =>
        $"{kFragmentHead}\n{s_shades.GetValueOrDefault(program, s_shades[VcgShaderProgram.kTexture0])}\n{kFragmentTail}";

    /// <summary>
    /// Each line is a quad of uLine.z pixels, so that it stays visible on a large screen. Horizontal and
    /// vertical lines are sharp, the others have soft edges. aTex1 is the other end, w the side: 1 and -1 at the
    /// first end, 2 and -2 at the second. Ends behind the eye are cut off at the near side first.
    /// </summary>
    public const string kLineVertex = """
        #version 330
        layout(location=0) in vec3 aPos;
        layout(location=3) in vec4 aColor;
        layout(location=4) in vec4 aTex1;
        uniform mat4 uMvp;
        uniform vec3 uLine; // viewport width and height, line width; in pixels
        out vec4 vColor;
        noperspective out float vSide;
        flat out float vSoft;
        void main() {
            vec4 a = uMvp * vec4(aPos, 1.0);
            vec4 b = uMvp * vec4(aTex1.xyz, 1.0);
            const float eye = 0.011;
            if (a.w < eye && b.w > eye) a = mix(a, b, (eye - a.w) / (b.w - a.w));
            else if (b.w < eye && a.w > eye) b = mix(b, a, (eye - b.w) / (a.w - b.w));

            vec2 pixels = uLine.xy * 0.5;
            vec2 along = b.xy / b.w * pixels - a.xy / a.w * pixels;
            float l = length(along);
            along = l > 1e-4 ? along / l : vec2(1.0, 0.0);
            bool isAxis = min(abs(along.x), abs(along.y)) < 0.002;
            float radius = uLine.z * 0.5 + (isAxis ? 0.0 : 0.5);
            float side = sign(aTex1.w);
            vec2 offset = vec2(-along.y, along.x) * side * radius - (isAxis ? along * 0.5 : vec2(0.0));

            vSoft = isAxis ? 0.0 : 1.0;
            vSide = abs(aTex1.w) > 1.5 ? -side * radius : side * radius;
            vColor = aColor;
            a.xy += offset / pixels * a.w;
            gl_Position = a;
        }
        """;

    public const string kLineFragment = """
        #version 330
        in vec4 vColor;
        noperspective in float vSide;
        flat in float vSoft;
        uniform vec3 uLine;
        uniform float uPremul;
        out vec4 oColor;
        void main() {
            vec4 c = vColor;
            if (vSoft > 0.5) c.a *= clamp(uLine.z * 0.5 + 0.5 - abs(vSide), 0.0, 1.0);
            oColor = vec4(c.rgb * mix(1.0, c.a, uPremul), c.a);
        }
        """;
}
