using System.Collections.Frozen;

namespace Quillmoor.Art.Icons;

/// <summary>How an icon is set.</summary>
internal enum Setting
{
    Plain,

    /// <summary>On a round field in the colour of its element, in a brass ring.</summary>
    Skill,

    /// <summary>A sign that glows on a rune stone.</summary>
    Rune,
}

/// <summary>
/// What a picture's name asks for. Names are words in any order with an optional number: the last word that is a recipe gives the shape,
/// words for colours and elements give the tint, and a number varies metal and tint: "sword_12", "ring_red", "skill_fire_fist".
/// </summary>
internal sealed record Look(Recipe Recipe, uint Tint, uint Metal, Setting Setting, uint Field, bool IsKnown)
{
    /// <summary>Something that is switched off or not open yet.</summary>
    public bool IsFaded { get; private init; }

    /// <summary>Only the outline shows.</summary>
    public bool IsShadow { get; private init; }

    private static readonly FrozenDictionary<string, uint> Elements = new Dictionary<string, uint>
    {
        ["fire"] = Palette.Coral,
        ["ice"] = Palette.Sky,
        ["storm"] = 0x6E62C8,
        ["nature"] = 0x5DAE52,
        ["holy"] = 0xEBA040,
        ["shadow"] = 0x6A4A86,
        ["steel"] = 0x6C86B8,
        ["magic"] = Palette.Violet,
        ["poison"] = 0x58A37A,
    }.ToFrozenDictionary();

    private static readonly FrozenDictionary<string, string> OtherWords = NameTable.Read("Icons.Words.txt").ToFrozenDictionary();

    /// <summary>Shapes that suit anything.</summary>
    private static readonly string[] Neutral = ["lantern", "star", "gift", "bag", "feather", "gem", "scroll", "chest"];

    public static Look Read(string name)
    {
        Dice dice = new(name);
        Recipe? recipe = null, material = null;
        uint? tint = null, field = null;
        bool isSkill = false, isRune = false, varies = false, isFaded = false, isShadow = false;
        foreach (string word in Words(name))
        {
            varies |= char.IsAsciiDigit(word[0]);
            isFaded |= word is "gray" or "off" or "disabled";
            isShadow |= word is "silhouette";
            isRune |= word is "rune";
            isSkill |= word is "skill" or "passive" or "buff";
            if (isSkill && field is null && Elements.TryGetValue(word, out uint element))
            {
                field = element;
                continue;
            }

            string known = OtherWords.GetValueOrDefault(word, word);
            Recipe? found = Recipe.All.GetValueOrDefault(known);
            bool isColor = Colors.Named.TryGetValue(word, out uint color) || Colors.Named.TryGetValue(known, out color);
            if (isColor)
            {
                tint = color;
                material = found ?? material;
            }
            else
            {
                recipe = found ?? recipe;
            }
        }

        // "gold_ring" is a ring of gold, but "gold" alone is a coin.
        if (recipe is null && material is not null)
        {
            recipe = material;
            tint = null;
        }

        bool isKnown = recipe is not null;
        recipe ??= Recipe.All[dice.Pick(Neutral)];
        uint metal = varies ? dice.Pick(Colors.Metals) : Palette.Steel;
        uint other = dice.Pick(Colors.Tints);
        tint ??= varies || !isKnown ? other : recipe.Tint;
        Setting setting = isSkill ? Setting.Skill : isRune && recipe.Name != "runestone" ? Setting.Rune : Setting.Plain;
        return new(recipe, tint.Value, metal, setting, field ?? Palette.Dusk, isKnown)
        {
            IsFaded = isFaded,
            IsShadow = isShadow,
        };
    }

    /// <summary>Lower-case words and numbers: "Icn_LogoFoodOn_01" gives icn, logo, food, on, 01.</summary>
    private static IEnumerable<string> Words(string name)
    {
        int start = 0;
        for (int i = 1; i <= name.Length; i++)
        {
            bool ends = i == name.Length || !char.IsAsciiLetterOrDigit(name[i]) || !char.IsAsciiLetterOrDigit(name[i - 1])
                || char.IsAsciiDigit(name[i]) != char.IsAsciiDigit(name[i - 1])
                || char.IsAsciiLetterLower(name[i - 1]) && char.IsAsciiLetterUpper(name[i]);
            if (!ends) continue;
            if (char.IsAsciiLetterOrDigit(name[start])) yield return name[start..i].ToLowerInvariant();
            start = i;
        }
    }
}
