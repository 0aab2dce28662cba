using System.Collections.Frozen;

namespace Quillmoor.Art.Effects;

/// <summary>Every effect of the game by name, read from the recipes beside this file.</summary>
public static class EffectBook
{
    private static readonly string[] Files = ["Pieces", "Rooms", "Inn", "Screen", "Fights", "Skills"];
    private static readonly string[] BuiltIn =
        ["Effects/fx_touch_main/fx_touch_main", "Effects/fx_touch_trail/fx_touch_trail", "Effects/ET_Teleport"];

    private static readonly LayeredEffect[] All = [.. new EffectReader().Read(Files.SelectMany(file => NameTable.Lines($"Effects.{file}.txt")))];
    private static readonly FrozenDictionary<string, LayeredEffect> Recipes = All.ToFrozenDictionary(recipe => recipe.Name);

    /// <summary>A name like "WormHole_01/LightMain" is a child of the effect before the slash.</summary>
    public static IEnumerable<string> Names => All.Select(recipe => recipe.Name);

    /// <summary>The templates that come in bundles.</summary>
    public static IEnumerable<string> Downloaded => Names.Where(name => !name.Contains('/')).Except(BuiltIn.Select(LastPart));

    public static EffectRecipe? Find(string name) => Recipes.GetValueOrDefault(name);

    /// <summary>Whether one unit of the effect is 640 of the interface, rather than one of a room.</summary>
    public static bool IsOnScreen(string name) => Recipes[name].IsOnScreen;

    /// <summary>Lays out an effect; one that plays once takes its object with it. Null for a name that nobody knows.</summary>
    public static Func<SceneObject>? Layout(string name)
    {
        if (!Recipes.TryGetValue(name, out LayeredEffect? recipe)) return null;
        LayeredEffect[] children = [.. All.Where(other => other.Name.StartsWith(name + "/", StringComparison.Ordinal))];
        return () =>
        {
            SceneObject effect = Holder(recipe);
            foreach (LayeredEffect child in children) effect.Add(Holder(child));
            return effect;
        };
    }

    /// <summary>A touch is answered before anything has been downloaded.</summary>
    internal static void RegisterBuiltIn()
    {
        foreach (string path in BuiltIn) Templates.Register(path, Layout(LastPart(path))!);
    }

    private static SceneObject Holder(LayeredEffect recipe) => new(LastPart(recipe.Name))
    {
        new Effect { Recipe = recipe, Clock = recipe.IsOnScreen ? Clock.Real : Clock.Game, EndsWithObject = !recipe.Loops },
    };

    private static string LastPart(string path) => path[(path.LastIndexOf('/') + 1)..];
}
