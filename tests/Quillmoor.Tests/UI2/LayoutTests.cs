using System.Reflection;
using Hearth;
using Quillmoor.Art;
using Quillmoor.Art.Interface;

namespace Quillmoor.Tests.UI2;

/// <summary>Opens every layout of the game and looks for what its window would miss.</summary>
public sealed class LayoutTests : IDisposable
{
    private readonly List<string> faults = [];

    public LayoutTests()
    {
        Loop.Reset();
        Host.Current = new HeadlessHost();
        Log.Written += Note;
        Artwork.Register();
        Layouts.Register();
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Loop.Reset();
    }

    [Fact]
    public void EveryLayoutSetsItsFieldsAndBindsItsButtons()
    {
        SceneObject root = Scene.Build(() => new SceneObject("Interface") { new InterfaceRoot() });
        foreach (string path in Templates.Paths.Where(path => path.StartsWith("UI2/", StringComparison.Ordinal)))
        {
            SceneObject made = Templates.Create(path, root)!;
            foreach (SceneComponent part in made.FindAll<SceneComponent>(inactive: true))
            {
                if (part is Button { Clicked: null, ClickedFor: null }) faults.Add($"{path}: the button '{part.Owner.Path}' does nothing");
                foreach (FieldInfo field in Unset(part)) faults.Add($"{path}: {part.GetType().Name}.{field.Name} is not set");
            }

            foreach (Sprite sprite in made.FindAll<Sprite>(inactive: true))
                if (sprite.SpriteName.Length > 0 && !GameSprites.Knows(sprite.SpriteName)) faults.Add($"{path}: nobody paints '{sprite.SpriteName}'");
            made.DestroyNow();
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    /// <summary>Public fields for parts of the layout that are not declared to be left out at will.</summary>
    private static IEnumerable<FieldInfo> Unset(SceneComponent part)
    {
        if (part.GetType().Assembly != typeof(Layouts).Assembly) return [];
        NullabilityInfoContext nullability = new();
        return part.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(field => typeof(SceneComponent).IsAssignableFrom(field.FieldType) || field.FieldType == typeof(SceneObject))
            .Where(field => field.GetValue(part) is null && nullability.Create(field).ReadState == NullabilityState.NotNull);
    }

    private void Note(LogKind kind, string text, string stack) => faults.Add(text);
}
