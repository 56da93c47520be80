namespace Quorvane.Game;

[Flags]
public enum GmEmyCreateSpecFlag : uint
{
    kNotCountDestructionRate = 1,
    kDrawingPriorityToOverPlayer3 = 2,
    kCreateBombItem = 4,
    kOnlyBesideBoss = 8, // stays away once the boss has fallen
}
