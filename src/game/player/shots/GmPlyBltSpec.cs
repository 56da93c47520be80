using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What one kind of the player's shots does, and where it hits.</summary>
internal readonly struct GmPlyBltSpec(GmPlyBltSpec.Trait traits, GeCollisionData? col, GeCollisionData? colHyper)
{
    [Flags]
    public enum Trait
    {
        kNone = 0,

        /// <summary>Fades when it hits, and leaves an explosion.</summary>
        kExplodeOnHit = 0x1,
        kHoming = 0x2,
        kExplosion = 0x4,

        /// <summary>Red instead of cyan, so that two kinds of one ship can be told apart.</summary>
        kExColor = 0x8,
        kBackGlow = 0x10,

        /// <summary>Passes through enemies and hurts them in every frame.</summary>
        kPenetration = 0x20,

        /// <summary>Hyper makes it larger and stronger.</summary>
        kHyper = 0x40,

        /// <summary>Hyper makes it slender in a wide glow.</summary>
        kScaleXHyper = 0x80,
    }

    private const Trait kShot = Trait.kBackGlow | Trait.kHyper | Trait.kScaleXHyper;

    private static readonly GeCollisionData kHittingCol = Rect(28f, 22f);
    private static readonly GeCollisionData kHittingColHyper = Rect(40f, 34f);
    private static readonly GeCollisionData kHittingColL = Rect(48f, 42f);
    private static readonly GeCollisionData kHittingColLaserAura = Rect(90f, 80f);
    private static readonly GeCollisionData kHittingColLaserAuraHyper = Rect(120f, 110f);
    private static readonly GeCollisionData kHittingColBladeInvisible = Rect(50f, 50f);
    private static readonly GeCollisionData kHittingColBladeImpact =
        new(GeCollisionType.kRect, 0f, -20f, new GeCollisionRect(160f, 20f, 0));

    /// <summary>By <see cref="GmPlyBltType"/>. Explosions and trails have no shape here.</summary>
    public static readonly GmPlyBltSpec[] kBltSpec =
    [
        Shot(kShot), // kLaserPly
        new(Trait.kHyper | Trait.kScaleXHyper, kHittingColLaserAura, kHittingColLaserAuraHyper), // kLaserAura
        Shot(kShot), // kWide
        Shot(kShot), // kLockOnPly
        Shot(kShot | Trait.kExColor), // kLockOnPlyAim
        Shot(kShot | Trait.kExColor), // kLockOnOpt
        Shot(kShot), // kShield
        Shot(kShot | Trait.kExplodeOnHit | Trait.kHoming), // kHomingPlyHead
        new(Trait.kBackGlow, null, null), // kHomingPlyTrail
        new(kShot | Trait.kExplodeOnHit | Trait.kExColor, kHittingColL, kHittingColL), // kHomingOptHead
        Shot(Trait.kBackGlow | Trait.kHyper), // kSearchPly
        Shot(kShot | Trait.kExColor), // kSearchOpt
        new(Trait.kPenetration, kHittingColBladeInvisible, kHittingColBladeInvisible), // kBladeInvisible
        new(Trait.kPenetration | Trait.kExColor, kHittingColBladeImpact, kHittingColBladeImpact), // kBladeImpact
        Shot(kShot), // kLockOnBomb
        new(Trait.kExplodeOnHit | Trait.kHoming | Trait.kExColor | Trait.kBackGlow, kHittingCol, kHittingCol), // kHomingBomb
        new(Trait.kExplosion | Trait.kBackGlow | Trait.kHyper, null, null), // kExplosion
        new(Trait.kExplosion | Trait.kExColor | Trait.kBackGlow, null, null), // kExplosionBomb
    ];

    public bool Is(Trait trait) => (traits & trait) != 0;

    public GeCollisionData? GetCollision(bool isHyper) => isHyper ? colHyper : col;

    private static GmPlyBltSpec Shot(Trait traits) => new(traits, kHittingCol, kHittingColHyper);

    private static GeCollisionData Rect(float width, float height) =>
        new(GeCollisionType.kRect, new GeCollisionRect(width, height, 0));
}
