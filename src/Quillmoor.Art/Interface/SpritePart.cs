namespace Quillmoor.Art.Interface;

/// <summary>A sprite that can be painted: size and cuts in units of the interface.</summary>
internal sealed record SpritePart(int Width, int Height, Cuts Cuts, Action<Brush> Paint);
