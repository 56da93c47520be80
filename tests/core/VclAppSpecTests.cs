/*
 * Swaps the static OpenHandler for one that notes pages, and expects the https address alone to
 * reach it. The old handler returns before the assertion, so that a failure does not leave the
 * swap behind.
 */
using Quorvane.Tests.House;

namespace Quorvane.Tests.Core;

[Collection(SharedState.kName)]
public class VclAppSpecTests
{
    [Fact]
    public void OnlySecureWebPagesAreOpened()
    {
        var opened = new List<string>();
        Action<Uri> handler = VclAppSpec.OpenHandler;
        VclAppSpec.OpenHandler = page => opened.Add(page.AbsoluteUri);
        foreach (string? address in new[] { "https://example.com/a", "http://example.com", "file:///bin/sh", "/bin/sh", "", null })
            VclAppSpec.OpenURL(address);
        VclAppSpec.OpenHandler = handler;
        Assert.Equal(["https://example.com/a"], opened);
    }
}
