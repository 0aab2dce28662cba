/*
 * Plays a one-second call to battle: two swords fly together, then the caption pops up and
 * everything fades. Play just sets the text and the starting time. LateFrame derives the whole
 * picture from the time gone since, so frames may be missed without harm, and IsPlaying can be
 * asked while the object is off.
 */
namespace Quillmoor;

/// <summary>Two swords clash and call the party to fight. It goes by the clock, so that it also ends while nobody looks.</summary>
public sealed class EngageBanner : SceneComponent
{
    private const float Seconds = 1, ClashAt = .2f, PopSeconds = .2f, FadeSeconds = .2f;
    private const int SwordSize = 170, SwordTravel = 440, SwordsY = 96, Font = 84, TextWidth = 620;

    public Widget Contents;
    public SceneObject LeftSword, RightSword;
    public Label Caption;

    /// <summary>
    /// Before the first Play the elapsed time is infinite, so IsPlaying is false and the alpha
    /// comes out as 0.
    /// </summary>
    private double startedAt = double.NegativeInfinity;

    public bool IsPlaying => Elapsed < Seconds;

    private float Elapsed => (float)(GameTime.Now - startedAt);

    public static SceneObject Build(out EngageBanner banner)
    {
        banner = new();
        SceneObject made = Kit.Box("Engage", TextWidth, SwordSize,
            Kit.Picture("Left sword", "sword", SwordSize).Taken(out banner.LeftSword),
            Kit.Picture("Right sword", "sword", SwordSize).Taken(out banner.RightSword).Into(out Sprite mirrored),
            Kit.Title("Label", Font, width: TextWidth, color: Hue.Lamp, outline: 8).Into(out banner.Caption)).Into(out banner.Contents);
        mirrored.Flip = Flip.Horizontal;
        banner.Contents.Alpha = 0;
        return made.With(banner);
    }

    public void Play()
    {
        Caption.Text = ConstString.UI_Battle_Engage;
        startedAt = GameTime.Now;
    }

    protected override void LateFrame()
    {
        float time = Elapsed;
        // Set before the return below, so that the first frame after the end still writes 0. At .9
        // seconds it is (1 - .9) / .2 = .5.
        Contents.Alpha = Math.Clamp((Seconds - time) / FadeSeconds, 0, 1);
        if (!IsPlaying) return;
        // The swords speed up towards the middle: at .1 seconds, half of the way in time, they are
        // still 440 * (1 - .25) = 330 from it.
        float apart = SwordTravel * (1 - Easing.At(Ease.InQuad, MathF.Min(1, time / ClashAt)));
        LeftSword.At(-apart, SwordsY);
        RightSword.At(apart, SwordsY);
        // Zero until the swords meet at .2 seconds, full size from .4 on.
        Caption.Owner.Scaled(Easing.At(Ease.OutBack, Math.Clamp((time - ClashAt) / PopSeconds, 0, 1)));
    }
}
