namespace Quillmoor.Art.Figures;

/// <summary>How a part is made.</summary>
/// <param name="Close">For portraits, which otherwise show the usual one.</param>
internal record Recipe(Action<Person, Piece>? Usual = null, Action<Likeness, Piece>? Close = null);

/// <param name="IsLoose">It hangs beside the face, and would swallow a hand there.</param>
internal sealed record Hairdo(Action<Person, Piece> Usual, Action<Likeness, Piece>? Close = null, bool IsBald = false, bool IsLoose = false)
    : Recipe(Usual, Close)
{
    public static Hairdo? Of(Design design) => Person.HairdoOf(design.Hair.Kind);
}

/// <param name="IsFull">From ear to ear; a hand at the chin or a cheek would be lost in it.</param>
/// <param name="IsLong">So is one on the chest.</param>
/// <param name="LeavesChin">Portraits smile below it.</param>
internal sealed record Beard(
    Action<Person, Piece> Usual, Action<Likeness, Piece>? Close = null, bool IsFull = false, bool IsLong = false, bool LeavesChin = false)
    : Recipe(Usual, Close)
{
    public static Beard? Of(Design design) => design.Beard.Kind is { } kind ? Person.BeardOf(kind) : null;
}

/// <summary>What a hero grows on his head.</summary>
/// <param name="IsClosed">As with a <see cref="Hat"/>.</param>
internal sealed record Crest(Action<Person, Piece> Usual, Action<Likeness, Piece>? Close = null, bool IsClosed = false) : Recipe(Usual, Close);

/// <summary>What somebody is with.</summary>
/// <param name="IsOnBack">Nobody sleeps on it.</param>
internal sealed record Extra(Action<Person, Piece> Usual, bool IsOnBack = false) : Recipe(Usual);
