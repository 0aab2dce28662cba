/*
 * Shows the results of a scene as icons that rise from the anvil and spread into a fan. ShowIcons
 * creates one instance per item and starts its RiseTo coroutine, which moves it, waits and
 * destroys it. Two movements add up: the owner follows the anvil's place in the picture each
 * frame, while the contents inside it are tweened away from that place.
 */
namespace Quillmoor;

/// <summary>A finished thing that rises from the anvil, and stays over it while the camera draws back.</summary>
public sealed class BlacksmithEventRewardIconHandler : SceneComponent
{
    private const string Template = "UI2/BlacksmithEvent/BlacksmithEventRewardIcon";
    private const float Interval = .1f, RiseSeconds = .5f, Rise = 160, FirstScale = .5f, LoneScale = 1.6f, ShownSeconds = 2.2f;
    private const int DepthPerIcon = 100, RaysSize = 320, Pitch = 116, WidestFan = 464;

    public StandardIconDefaultHolder Icon;
    public Sprite Rays;
    public SceneObject Contents;

    private Func<Vector3>? anvil;

    /// <summary>Several fan out, or the first would hide all others.</summary>
    /// <param name="anvil">Where it is in the picture; asked every frame.</param>
    /// <returns>The seconds until the last one starts.</returns>
    public static float ShowIcons(ItemInstance[] items, Func<Vector3> anvil)
    {
        // The fan is at most 464 wide: up to five items stand 116 apart, nine stand 58 apart. The
        // lower bound of 1 avoids dividing by zero for a lone item.
        float pitch = Math.Min(Pitch, (float)WidestFan / Math.Max(1, items.Length - 1));
        foreach ((int index, ItemInstance item) in items.Index())
        {
            BlacksmithEventRewardIconHandler icon =
                CommonProcedure.CreateInstanceUnder<BlacksmithEventRewardIconHandler>(AnvilPicture.Owner, Template)!;
            icon.anvil = anvil;
            // Earlier items get the greater depth: three items get 300, 200 and 100.
            icon.Init(item, uiDepth: (items.Length - index) * DepthPerIcon);
            // Centred on the anvil: three items end at -116, 0 and 116, two at -58 and 58. A lone
            // one stays in the middle and grows larger.
            icon.Run(icon.RiseTo((index - (items.Length - 1) / 2f) * pitch, items.Length == 1 ? LoneScale : 1, delay: index * Interval));
        }

        // One item gives 0 and none gives -0.1; the caller takes both as already started.
        return (items.Length - 1) * Interval;
    }

    protected override void LateFrame()
    {
        // Moves the owner only. Tweening the owner as well would be undone here every frame.
        if (anvil is not null) Owner.LocalPosition = anvil();
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        BlacksmithEventRewardIconHandler reward = new() { Icon = new() };
        SceneObject rays = Kit.Picture("Rays", "rays", RaysSize, color: Hue.Butter).Into(out reward.Rays);
        return Kit.Group("Anvil reward", Kit.Group("Contents",
            rays.With(new UiSpriteAutoRotator { TargetSprite = reward.Rays, SecondsInRotation = 6 }),
            Kit.Group("Icon").With(reward.Icon)).Scaled(FirstScale).Taken(out reward.Contents)).With(reward);
    }

    private void Init(ItemInstance item, int uiDepth)
    {
        Icon.Icon.EquipmentIconControl.HideEquippedFlag();
        Icon.Icon.UpdateFrom(item, forDisplay: false);
        // The icon is only for show, so it must not catch touches.
        Icon.Icon.Owner.Get<TouchBox>()!.Enabled = false;
        Icon.Icon.RefreshDepth(uiDepth);
        // Far below the item depths, which start at 100, so the rays of one reward do not cover
        // another's icon.
        Rays.Depth = 1;
    }

    private IEnumerator<Wait> RiseTo(float x, float scale, float delay)
    {
        Tween.Scale(Contents, new(scale, scale, 1), RiseSeconds, Clock.Game).After(delay);
        Tween.Move(Contents, new(x, Rise, 0), RiseSeconds, Clock.Game, Ease.Linear).After(delay);
        // The delay is added so that late starters are shown as long as the first.
        yield return Wait.Seconds(delay + ShownSeconds);
        Owner.Destroy();
    }
}
