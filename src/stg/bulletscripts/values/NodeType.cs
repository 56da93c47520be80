namespace Quorvane.Stg;

/// <summary>What a node of an expression stands for.</summary>
public enum NodeType
{
    kNumber = 0,
    kRand = 1,
    kRank = 2,
    kDirection = 3,
    kAimDirection = 4,
    kSpeed = 5,
    kRepeat = 6,
    kGlobalVariable = 7,
    kVariable = 8,
    kOperator = 9,
    kNum = 10,
}
