namespace Quorvane.Core;

/// <summary>A step of a timeline that can be shared by all targets, so that it needs no closure.</summary>
public delegate void VclActionBlockType<in T>(T target);
