namespace Quillmoor.Art.Figures;

/// <summary>How a part is made.</summary>
/// <param name="Close">For portraits, which otherwise show the usual one.</param>
internal record Recipe(Action<Person, Piece>? Usual = null, Action<Likeness, Piece>? Close = null);
