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

/// <summary>Anything on a head: all that sets it apart stands here.</summary>
internal sealed record Hat(Action<Person, Piece>? Usual = null, Action<Person, Piece>? Close = null) : Recipe(Usual, Close)
{
    public HairUnder Hair { get; init; }

    /// <summary>Goes all around; seen from above and behind it would make a bowl, did the hair not fall over it.</summary>
    public bool IsClosed { get; init; }

    /// <summary>Whatever stands upright in a hand keeps further away.</summary>
    public bool IsHard { get; init; }

    /// <summary>They leave no room for anything over the shoulder.</summary>
    public bool HasHorns { get; init; }

    /// <summary>A hand can hold on to it, and from above it hides faces.</summary>
    public bool HasBroadBrim { get; init; }

    public static Hat? Of(Design design) => design.Hat.Kind is { } kind ? Person.HatOf(kind) : null;
}
