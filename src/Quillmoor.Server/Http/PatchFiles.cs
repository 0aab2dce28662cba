using Microsoft.AspNetCore.Builder;
using Microsoft.Extensions.FileProviders;

namespace Quillmoor.Server.Http;

/// <summary>Hands out the patch list and the files it names, whole or in ranges.</summary>
internal static class PatchFiles
{
    public const string Root = "/patch";

    public static void Serve(WebApplication host, string? folder)
    {
        if (folder is null) return;
        Directory.CreateDirectory(folder);
        host.UseStaticFiles(new StaticFileOptions
        {
            FileProvider = new PhysicalFileProvider(Path.GetFullPath(folder)),
            RequestPath = Root,
            ServeUnknownFileTypes = true,
        });
    }
}
