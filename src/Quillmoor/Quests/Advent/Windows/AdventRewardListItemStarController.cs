/*
 * Shows a centred row of stars for a hero's grade or an item's rarity. Build makes the full set
 * once, and both forms of Init only move the stars and switch them on or off.
 */
namespace Quillmoor;

/// <summary>The stars under a hero or an item among the advent's rewards.</summary>
public sealed class AdventRewardListItemStarController : SceneComponent
{
    private const int Most = 7, Size = 22, Pitch = 19;

    public List<SceneObject> Stars = [];

    public static SceneObject Build(out AdventRewardListItemStarController control)
    {
        control = new() { Stars = [.. Enumerable.Range(0, Most).Select(_ => Kit.Picture("Star", ClientConstants.UI_SpriteName_NormalStar, Size))] };
        return Kit.Group("Stars", [.. control.Stars]).With(control);
    }

    public void Init(HeroGrade grade) => ShowUpTo((int)grade);

    public void Init(Rarity rarity) => ShowUpTo((int)rarity);

    private void ShowUpTo(int last)
    {
        // Places count from 0, so the value 3 shows four stars, at -28.5, -9.5, 9.5 and 28.5.
        foreach ((int place, SceneObject star) in Stars.Index()) star.At((place - last / 2f) * Pitch, 0).Active = place <= last;
    }
}
