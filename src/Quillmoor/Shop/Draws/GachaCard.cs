namespace Quillmoor;

/// <summary>A place on the cloth, and the card that is dealt onto it.</summary>
public sealed class GachaCard : SceneComponent
{
    public const string Cloth = "cardcloth";
    private const string Back = "cardback";
    private const float Aspect = 348f / 264, GlowSeconds = .5f, LeapSeconds = .16f, LeapScale = 1.22f, RaysTurnSeconds = 14;

    /// <summary>In widths of the card, like all of its parts.</summary>
    private const float PortraitSize = 1.08f, PortraitFoot = -.267f;

    private static readonly Color Myth = Color.Of(0xFF7FA0);

    public Sprite Card, Rays;
    public SceneObject IconPlace;
    public Label NameLabel;
    public YawFlipTweenHelper Flip;

    /// <summary>Only a large card has room for it.</summary>
    public Sprite? Portrait;

    /// <param name="width">The rest follows from it.</param>
    /// <param name="rays">How far its light reaches, in widths of the card.</param>
    public static SceneObject Build(string name, int width, int font, float rays = 1.9f, bool isLarge = false)
    {
        GachaCard card = new() { Flip = new() };
        int height = Part(Aspect);
        SceneObject light = Kit.Picture("Rays", "rays", Part(rays)).Into(out card.Rays).Hidden();
        light.Add(new UiSpriteAutoRotator { TargetSprite = card.Rays, SecondsInRotation = RaysTurnSeconds });
        SceneObject face = Kit.Picture("Card", Back, width, height).Into(out card.Card).With(card.Flip);
        if (isLarge)
        {
            float y = Part(PortraitFoot + PortraitSize / 2);
            face.With(Kit.Picture("Portrait", width: Part(PortraitSize)).At(0, y).Into(out card.Portrait).Hidden());
        }

        face.With(
            Kit.Group("Icon").At(0, Part(.17f)).Scaled(width * .74f / StandardIconHandler.Size).Taken(out card.IconPlace).Hidden(),
            Kit.Text("Name", font, width: Part(.84f), height: Part(.33f)).At(0, -Part(.43f)).Into(out card.NameLabel));
        return Kit.Box(name, width, height, Kit.Picture("Place", Back, width, height, Hue.Night.WithAlpha(.3f)), light, face.Hidden()).With(card);

        int Part(float share) => (int)MathF.Round(width * share);
    }

    /// <summary>Makes the icon unseen, so that its picture is there when the card turns.</summary>
    public void Prepare(GachaPrize prize)
    {
        prize.FillIcon(StandardIconHandler.CreateIconObjectUnder(IconPlace));
        if (Portrait is not null && prize.Portrait is { } picture) Atlases.Find(Portrait.Atlas)?.Prepare(picture);
    }

    /// <summary>Has all backs and faces painted, one a picture, before a result needs them at once.</summary>
    public static IEnumerator<Wait> PaintAhead()
    {
        IEnumerable<string> faces = Enumerable.Range(0, (int)Rarity.Grade6 + 1).Select(grade => FaceOf((Rarity)grade));
        foreach (string name in faces.Concat([Back, ClientConstants.HeroGachaResultBackIconHonor, Cloth]))
        {
            yield return Wait.Picture;
            Atlases.Find("")?.Find(name);
        }
    }

    public void Deal(GachaPrize prize)
    {
        Card.SpriteName = prize.IsHonor ? ClientConstants.HeroGachaResultBackIconHonor : Back;
        Card.Owner.Active = true;
    }

    /// <summary>Light breaks out from behind the card.</summary>
    public void Glow(Color color)
    {
        Rays.Color = color;
        if (Rays.Owner.Active) return;
        Rays.Owner.Scaled(0).Active = true;
        Tween.Scale(Rays.Owner, Vector3.One, GlowSeconds, Clock.Real, Ease.OutBack);
    }

    public void ShowFace(GachaPrize prize)
    {
        Card.SpriteName = FaceOf(prize.Grade);
        NameLabel.Text = prize.Name;
        IconPlace.Active = true;
        if (Portrait is not null && prize.Portrait is { } picture) ShowPortrait(Portrait, picture);
        Game.GlobalEffectSoundManager.PlayCardSound();
    }

    /// <summary>The hero fills the card, and the icon steps down beside the name.</summary>
    private void ShowPortrait(Sprite portrait, string picture)
    {
        const float iconX = -.285f, nameX = .14f, nameWidth = .52f, nameFont = .112f, line = -.43f;
        int width = Card.Width;
        portrait.SpriteName = picture;
        portrait.Owner.Active = true;
        IconPlace.At(width * iconX, width * line).Scaled(1);
        NameLabel.Owner.At(width * nameX, width * line);
        NameLabel.Width = (int)(width * nameWidth);
        NameLabel.FontSize = (int)(width * nameFont);
    }

    /// <summary>Only the two highest grades have one.</summary>
    public void TrySetGradeEffect(GachaPrize prize)
    {
        if (!prize.IsRare) return;
        bool isHighest = prize.Grade >= Rarity.Grade6;
        if (isHighest) EffectProcedure.CreateHeroGachaGrade6Effect(Owner.Position, Owner);
        else EffectProcedure.CreateHeroGachaGrade5Effect(Owner.Position, Owner);
        Glow(isHighest ? Myth : Hue.Lamp);
        Tween.Scale(Card.Owner, new(LeapScale, LeapScale, 1), LeapSeconds, Clock.Real).Repeat(Loops.Swing, 2);
        Game.GlobalEffectSoundManager.PlayRareCardSound();
    }

    private static string FaceOf(Rarity grade) => $"cardface-{Math.Max(0, (int)grade) + 1}";
}
