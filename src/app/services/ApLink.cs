namespace Quorvane.App;

/// <summary>A page on the web, the picture that stands for it, and a word below.</summary>
public sealed record ApLink(string Icon, string Caption, string Page);
