using System.Numerics;
using Quillmoor.Art.Clips;

namespace Quillmoor.Art.Figures;

/// <summary>How a thing is held in a portrait.</summary>
internal enum Carry { Upright, Shouldered, Planted, Hanging, Hugged }

/// <summary>Anything for a hand: all that sets it apart stands here.</summary>
internal sealed record Thing(Action<Person, Piece>? Usual = null, Action<Person, Piece>? Close = null) : Recipe(Usual, Close)
{
    /// <summary>Sets a thing that was made along z upright, with its edge to the front.</summary>
    public static readonly Matrix4x4 Upright = Matrix4x4.CreateRotationX(-MathF.PI / 2) * Matrix4x4.CreateRotationY(MathF.PI);

    private static readonly Matrix4x4 Broadside = Matrix4x4.CreateRotationY(-MathF.PI / 2);

    /// <summary>How it is turned in the fist.</summary>
    public Matrix4x4 Grip { get => IsShield ? Broadside : field; init; } = Upright;

    public bool IsShield { get; init; }

    public Blow Blow { get; init; } = Blow.Slash;

    public Carry Carry { get; init; }

    /// <summary>Half of it. What is upright leans away from its owner's face by that; 0 for what is short or held away.</summary>
    public float Width { get; init; } = .05f;

    /// <summary>Comes out of the pocket to be shown by the merry.</summary>
    public bool IsPocketed { get; init; }

    /// <summary>The game lets it glow.</summary>
    public bool HasFuse { get; init; }

    public static Thing? Of(Piece piece) => piece.Kind is { } kind ? Person.ThingOf(kind) : null;

    /// <summary>How somebody fights with what he holds.</summary>
    public static Blow BlowOf(Design design) =>
        Of(design.Off)?.Blow == Blow.Shoot ? Blow.Shoot
        : design.Calling is Calling.Magician or Calling.Supporter ? Blow.Cast
        : Of(design.Main)?.Blow ?? Blow.Punch;
}
