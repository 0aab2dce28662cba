using Microsoft.AspNetCore.Builder;
using Microsoft.Extensions.FileProviders;

namespace Quillmoor.Server.Patching;

/// <summary>Hands out the patch list and the files it names, whole or in ranges.</summary>
internal sealed class PatchFiles
{
    public const string Root = "/patch";

    private readonly CompositeFileProvider files;

    /// <param name="bundles">What there is to download.</param>
    /// <param name="published">Where the list and the archive are kept.</param>
    public PatchFiles(string bundles, string published) => files = new([Provide(bundles), Provide(published)]);

    /// <param name="ready">Until then, both folders may be written anew.</param>
    public void Serve(WebApplication host, Task ready)
    {
        host.Use(async (request, next) =>
        {
            if (request.Request.Path.StartsWithSegments(Root)) await ready;
            await next(request);
        });
        foreach (string stage in (string[])["/STAGE", "/QA"])
            host.UseStaticFiles(new StaticFileOptions { FileProvider = files, RequestPath = Root + stage, ServeUnknownFileTypes = true });
    }

    private static PhysicalFileProvider Provide(string folder) => new(Directory.CreateDirectory(folder).FullName);
}
