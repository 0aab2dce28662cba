/*
 * Moves the face down by Lip while pressed, then back with a brief swell; a press, a release and a
 * deactivation each stop running tweens first.
 */
namespace Quillmoor;

/// <summary>A button's face goes down with the finger and pops up again.</summary>
public sealed class PressMotion : SceneComponent, IHearsPress
{
    private const float Down = .06f, Up = .12f, Pop = 1.04f;

    public SceneObject Face;
    public float Lip;
    private Vector3? rest;

    public void OnPress(bool isDown)
    {
        // Taken once, at the first press, so a press during a running tween still measures from
        // the true resting place.
        rest ??= Face.LocalPosition;
        Tween.KillAll(Face);
        Tween.Move(Face, rest.Value - (isDown ? new Vector3(0, Lip, 0) : default), isDown ? Down : Up, Clock.Real);
        if (isDown) return;
        Face.LocalScale = new(Pop, Pop, 1);
        Tween.Scale(Face, Vector3.One, Up, Clock.Real);
    }

    protected override void Deactivated()
    {
        if (rest is null) return;
        Tween.KillAll(Face);
        Face.LocalPosition = rest.Value;
        Face.LocalScale = Vector3.One;
    }
}
