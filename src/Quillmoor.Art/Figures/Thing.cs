namespace Quillmoor.Art.Figures;

/// <summary>How a thing is held in a portrait.</summary>
internal enum Carry { Upright, Shouldered, Planted, Hanging, Hugged }

/// <summary>Anything for a hand, made along z from the fist. What is left out is as with a sword.</summary>
/// <param name="Carry">In portraits.</param>
/// <param name="Width">Half of it. What is upright leans away from its owner's face by that; 0 for what is short or held away.</param>
/// <param name="Grip">How it is turned in the fist.</param>
/// <param name="IsPocketed">Portraits show it to the merry only.</param>
/// <param name="HasFuse">The game lets it glow.</param>
internal sealed record Thing(
    Action<Person, Piece>? Usual = null, Action<Likeness, Piece>? Close = null, Blow Blow = Blow.Slash, Carry Carry = Carry.Upright,
    float Width = .05f, Matrix4x4? Grip = null, bool IsShield = false, bool IsPocketed = false, bool HasFuse = false) : Recipe(Usual, Close)
{
    /// <summary>With its edge to the front.</summary>
    public static readonly Matrix4x4 Upright = Matrix4x4.CreateRotationX(-MathF.PI / 2) * Matrix4x4.CreateRotationY(MathF.PI);

    private static readonly Matrix4x4 Broadside = Matrix4x4.CreateRotationY(-MathF.PI / 2);

    public Matrix4x4 Turn => Grip ?? (IsShield ? Broadside : Upright);

    public static Thing? Of(Piece piece) => piece.Kind is { } kind ? Person.ThingOf(kind) : null;

    /// <summary>How somebody fights with what he holds.</summary>
    public static Blow BlowOf(Design design) =>
        Of(design.Off)?.Blow == Blow.Shoot ? Blow.Shoot
        : design.Calling is Calling.Magician or Calling.Supporter ? Blow.Cast
        : Of(design.Main)?.Blow ?? Blow.Punch;
}
