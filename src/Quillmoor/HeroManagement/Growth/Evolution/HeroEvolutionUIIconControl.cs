/*
 * Creates and removes the icons that circle a hero during its evolution. ShowIcons looks up the
 * step that starts from the hero's present form and keeps each new icon in a list, which
 * DestroyIcons empties again.
 */
namespace Quillmoor;

/// <summary>The spent materials around an evolving hero, one icon for each unit.</summary>
public sealed class HeroEvolutionUIIconControl
{
    private readonly List<HeroEvolutionUIIcon> iconList = [];

    /// <summary>
    /// Materials and counts are paired by position: A and B with counts 2 and 1 give A, A, B. A
    /// material without a known item adds no icon.
    /// </summary>
    public static IEnumerable<string> GetIconNames(HeroEvolutionSpec step) => step.Materials.Zip(step.Quantitiies)
        .SelectMany(slot => Game.ItemGenSpec.FindBaseSpec(slot.First) is { } item ? Enumerable.Repeat(item.IconName, slot.Second) : []);

    /// <param name="hero">Still in its old form.</param>
    public void ShowIcons(HeroData hero)
    {
        SceneObject picture = Game.GlobalObjects.InnEventCameraControl.InnEventControlUI.CameraTargetTexture.Owner;
        foreach (string name in GetIconNames(Game.HeroEvolutionSpec.GetStepFrom(hero.HeroSpec)!))
        {
            HeroEvolutionUIIcon icon = CommonProcedure.CreateInstanceUnder<HeroEvolutionUIIcon>(picture, HeroEvolutionUIIcon.Template)!;
            icon.Init(name, hero.Actor!);
            iconList.Add(icon);
        }
    }

    public void DestroyIcons()
    {
        foreach (HeroEvolutionUIIcon icon in iconList) icon.Owner.Destroy();
        // Emptied so that a later call doesn't destroy the same icons twice.
        iconList.Clear();
    }
}
