/*
 * Builds a hero's body by adding components to a figure and linking them to one another.
 * AddComponents makes the HeroActor first, since the controls point back to it, and
 * AddBoxConnector gathers the figure's named points and boxes for the action control. A child that
 * the figure lacks leaves its point null, except that the projectile and the indicator fall back
 * to the figure itself.
 */
namespace Quillmoor;

/// <summary>Makes a hero's body of a bare figure, whose objects are listed in docs/hero.md.</summary>
public static class HeroActorTemplate
{
    /// <summary>To be called while the figure is being built, so that all links stand before the first component wakes.</summary>
    public static SceneObject AddComponents(SceneObject figure)
    {
        HeroActor actor = figure.Add<HeroActor>();
        // Inactive meshes count too, so a part that is hidden now is still in the list.
        actor.BaseModelObjects = figure.FindAll<MeshBody>(inactive: true).ConvertAll(mesh => mesh.Owner);
        actor.projectile = figure.Child("projectile") ?? figure;
        figure.Add(actor.Tactics = new() { OwnerActor = actor });
        figure.Add(actor.moveControl = new() { actor = actor });
        actor.actionControl = new() { actor = actor };
        // The hit box made in here needs the control, so the control must exist already; it joins
        // the figure only afterwards, with its points in place.
        actor.actionControl.boxConnector = AddBoxConnector(figure, actor);
        figure.Add(actor.actionControl);
        figure.Add(actor.soundControl = new() { heroActor = actor });
        figure.Add(actor.buffControl = new() { OwnerActor = actor });
        figure.Add(actor.skillHandler = new());
        figure.Add(new HeroActorGlance { actor = actor });
        return figure;
    }

    private static ActorActionBoxConnector AddBoxConnector(SceneObject figure, HeroActor actor)
    {
        ActorActionBoxConnector points = new()
        {
            IndicatorPos = figure.Child("IndicatorPos") ?? figure,
            Bottom = figure.Child("Bottom"),
            ShadowObject = figure.Child("Shadow"),
            WeaponMesh_R = figure.FindObject("WeaponMesh_R"),
            WeaponMesh_L = figure.FindObject("WeaponMesh_L"),
            WeaponParent_R = figure.Child("WeaponParent_R"),
            WeaponParent_L = figure.Child("WeaponParent_L"),
            WeaponSwap_R = figure.Child("WeaponSwap_R"),
            WeaponSwap_L = figure.Child("WeaponSwap_L"),
            EventHandSwap_R = figure.Child("EventHandSwap_R"),
            EventHandSwap_L = figure.Child("EventHandSwap_L"),
            EventMaking = figure.Child("EventMaking"),
            EngPoint = figure.Child("EngPoint"),
        };
        figure.Child("HitBox")?.Add(new ActorHitBox { actionControl = actor.actionControl });
        figure.Child("PickingBox")?.Add(new PickingHitBox { Type = PickingObjectType.HeroActor, AttachedActor = actor });
        // These searches come after the two boxes were added above, or they would miss them.
        figure.FindAll(points.HitBoxes, inactive: true);
        figure.FindAll(points.PickingBoxes, inactive: true);
        figure.Add(points);
        return points;
    }
}
