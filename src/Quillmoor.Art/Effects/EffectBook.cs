using Hearth;

namespace Quillmoor.Art.Effects;

/// <summary>Every effect of the game by name.</summary>
public static partial class EffectBook
{
    private const float Loop = 60;
    private static readonly Dictionary<string, EffectRecipe> Recipes = new(StringComparer.Ordinal);

    static EffectBook()
    {
        AddRoomLife();
    }

    public static IReadOnlyCollection<string> Names => Recipes.Keys;

    public static EffectRecipe? Find(string name) => Recipes.GetValueOrDefault(name);

    private static void Endless(string name, params Bits[] layers) => Recipes.Add(name, new LayeredEffect(name, Loop, true, layers));

    private static void Once(string name, float length, params Bits[] layers) => Recipes.Add(name, new LayeredEffect(name, length, false, layers));
}
