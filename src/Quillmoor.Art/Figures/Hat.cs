namespace Quillmoor.Art.Figures;

/// <summary>What becomes of the hair under a hat.</summary>
internal enum HairUnder
{
    /// <summary>It lies flat, and only its ends show.</summary>
    Flat,

    /// <summary>It stays as it is.</summary>
    Free,

    /// <summary>Something narrow holds it down, and above that it is free again.</summary>
    Strapped,

    /// <summary>It shows within a ring.</summary>
    Ringed,

    /// <summary>But for a few locks at the face, it is all out of sight.</summary>
    Tucked,
}

/// <summary>Anything on a head. What is left out is as most hats have it.</summary>
/// <param name="IsClosed">Goes all around; seen from above and behind it would make a bowl, did the hair not fall over it.</param>
/// <param name="IsHard">Whatever stands upright in a hand keeps further away from it.</param>
/// <param name="HasHorns">They leave no room for a thing that is raised.</param>
/// <param name="HasBroadBrim">A hand can hold on to it, and from above it hides the faces of monsters.</param>
/// <param name="IsHalo">Whoever earns one by growing needs no second.</param>
internal sealed record Hat(
    Action<Person, Piece>? Usual = null, Action<Likeness, Piece>? Close = null, HairUnder Hair = HairUnder.Flat, bool IsClosed = false,
    bool IsHard = false, bool HasHorns = false, bool HasBroadBrim = false, bool IsHalo = false) : Recipe(Usual, Close)
{
    public static Hat? Of(Design design) => design.Hat.Kind is { } kind ? Person.HatOf(kind) : null;
}
