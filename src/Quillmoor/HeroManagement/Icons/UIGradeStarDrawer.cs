/*
 * Shows a number of stars by cloning one hidden template. UpdateFrom destroys the last row, gives
 * the template the hero's sprite and then clones it, so the clones carry that sprite. Clear
 * touches only the recorded clones, and the template survives.
 */
namespace Quillmoor;

/// <summary>A centred row of stars, which move together when room is short.</summary>
public sealed class UIGradeStarDrawer : SceneComponent
{
    public int MaxWidth;
    public SceneObject StarSpriteObject;
    private readonly List<SceneObject> stars = [];

    public static SceneObject Build(string name, int starSize, int maxWidth)
    {
        UIGradeStarDrawer drawer = new()
        {
            MaxWidth = maxWidth,
            StarSpriteObject = Kit.Picture("Star", ClientConstants.UI_SpriteName_NormalStar, starSize).Hidden(),
        };
        // Positions are star centres, so a full row juts out half a star at each end.
        return Kit.Box(name, maxWidth + starSize, starSize, drawer.StarSpriteObject).With(drawer);
    }

    public void UpdateFrom(int starCount, HeroSpec spec)
    {
        Clear();
        Sprite template = StarSpriteObject.Get<Sprite>()!;
        template.SpriteName = HonorHeroDataProcedure.IsHonorHero(spec)
            ? ClientConstants.UI_SpriteName_HonorStar
            : ClientConstants.UI_SpriteName_NormalStar;
        float step = template.Width, total = (starCount - 1) * step;
        // Five stars 20 wide need 80. With a MaxWidth of 60 the step becomes 15, and they stand at
        // -30, -15, 0, 15 and 30.
        if (total > MaxWidth)
        {
            total = MaxWidth;
            step = MaxWidth / (starCount - 1);
        }

        for (int i = 0; i < starCount; i++)
        {
            SceneObject star = StarSpriteObject.Clone(Owner).At(step * i - total / 2, 0);
            star.Active = true;
            stars.Add(star);
        }
    }

    public void Clear()
    {
        stars.ForEach(star => star.DestroyNow());
        stars.Clear();
    }
}
