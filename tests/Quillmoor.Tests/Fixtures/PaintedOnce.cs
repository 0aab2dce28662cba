using System.Collections.Concurrent;
using Quillmoor.Art.Figures;
using Quillmoor.Art.Pictures;

namespace Quillmoor.Tests;

/// <summary>Lets the games of a process share the pixels of their pictures: they never differ, and painting takes most of a start.</summary>
internal static class PaintedOnce
{
    private static readonly ConcurrentDictionary<(string Kind, string Name), Picture> Pictures = new();

    /// <summary>Call after the game's own makers are registered.</summary>
    public static void Register()
    {
        Share("texture", Paintings.Make);
        Share("face", name => FigureArt.Face(name));
    }

    private static void Share(string kind, Func<string, Picture> paint) => Bundle.MakeBy(kind, entry =>
        new Texture(Pictures.GetOrAdd((kind, entry.Name), _ => paint(entry.Name))) { Name = entry.Name, HasMipmaps = true });
}
