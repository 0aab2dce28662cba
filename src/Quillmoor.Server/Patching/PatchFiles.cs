using Microsoft.AspNetCore.Builder;
using Microsoft.Extensions.FileProviders;

namespace Quillmoor.Server.Patching;

/// <summary>Hands out the patch list and the files it names, whole or in ranges.</summary>
internal static class PatchFiles
{
    public const string Root = "/patch";

    /// <param name="bundles">What there is to download.</param>
    /// <param name="published">Where the list and the archive are kept.</param>
    public static void Serve(WebApplication host, string bundles, string published)
    {
        IEnumerable<PhysicalFileProvider> folders = new[] { published, bundles }.Select(folder => new PhysicalFileProvider(Path.GetFullPath(folder)));
        CompositeFileProvider files = new(folders);
        foreach (string? stage in new[] { "/STAGE", "/QA" })
            host.UseStaticFiles(new StaticFileOptions { FileProvider = files, RequestPath = Root + stage, ServeUnknownFileTypes = true });
    }
}
