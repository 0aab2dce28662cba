/*
 * Moves one icon across the interface picture in a shrinking spiral that ends on a hero. Init must
 * come first: it stores the hero, picks a random starting angle and places the icon at once. From
 * then on EachFrame advances distance, angle and scale, and SetIconPosAndScale turns them into a
 * position around the hero's current place on screen.
 */
namespace Quillmoor;

/// <summary>A material that spirals in on a hero.</summary>
public sealed class HeroEvolutionUIIcon : SceneComponent
{
    public const string Template = "UI2/HeroEvolution/HeroEvolutionStone";

    private const float InitialDistance = 200, MoveSpeed = 70, RotateSpeed = 180, ScaleSpeed = .05f, FullTurn = 360, HeroCenterHeight = 1.5f;
    private const int Size = 72, HaloSize = 130;

    public UITexture Icon;

    private HeroActor? targetHero;
    private float distanceFromCenter = InitialDistance, degreeFromCenter, scale = 1;

    public void Init(string iconName, HeroActor hero)
    {
        targetHero = hero;
        degreeFromCenter = Game.RandomGenerator.NextSingle() * FullTurn;
        Game.ItemIconTextureResourceManager.SetTexture(Icon, iconName);
        SetIconPosAndScale(hero);
    }

    protected override void EachFrame()
    {
        // Without a living hero there is no centre to circle, so the icon stays where it was last
        // drawn.
        if (!targetHero.Exists()) return;

        // From 200 at 70 a second the centre is reached after about 2.9 seconds, some 1.4 turns
        // later, at a scale of about .86.
        distanceFromCenter = MathF.Max(0, distanceFromCenter - MoveSpeed * GameTime.Step);
        degreeFromCenter = (degreeFromCenter + RotateSpeed * GameTime.Step) % FullTurn;
        scale -= ScaleSpeed * GameTime.Step;
        SetIconPosAndScale(targetHero);
    }

    private void SetIconPosAndScale(HeroActor hero)
    {
        Vector3 center = UiProcedure.WorldToMainRenderTextureRelative(
            hero.Position + Vector3.UnitY * HeroCenterHeight, Game.GlobalObjects.InnEventCameraControl.InnEventCamera);
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(degreeFromCenter));
        // An angle of 0 puts the icon on the positive Y side of the centre, 90 degrees on the
        // positive X side.
        Owner.LocalPosition = center + new Vector3(sin, cos, 0) * distanceFromCenter;
        Owner.LocalScale = new(scale);
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        HeroEvolutionUIIcon stone = new() { Icon = new() { Width = Size, Height = Size } };
        return Kit.Group("Stone", Kit.Picture("Halo", "rays", HaloSize, color: Hue.Butter), new SceneObject("Icon") { stone.Icon }).With(stone);
    }
}
