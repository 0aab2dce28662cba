namespace Quillmoor;

/// <summary>A finished thing that rises from the anvil.</summary>
public sealed class BlacksmithEventRewardIconHandler : SceneComponent
{
    private const string Template = "UI2/BlacksmithEvent/BlacksmithEventRewardIcon";
    private const float Interval = .1f, RiseSeconds = .5f, Rise = 160, FirstScale = .5f, ShownSeconds = 2.2f;
    private const int DepthPerIcon = 100, RaysSize = 300, Pitch = 120, WidestFan = 520;

    public StandardIconDefaultHolder Icon;
    public Sprite Rays;

    /// <summary>Several fan out, or the first would hide all others.</summary>
    /// <returns>The seconds until the last one starts.</returns>
    public static float ShowIcons(ItemInstance[] items, Vector3 position)
    {
        float pitch = Math.Min(Pitch, (float)WidestFan / Math.Max(1, items.Length - 1));
        foreach ((int index, ItemInstance item) in items.Index())
        {
            Vector3 goal = position + new Vector3((index - (items.Length - 1) / 2f) * pitch, Rise, 0);
            if (items.Length > 1) goal.X -= position.X;
            CommonProcedure.CreateInstanceUnder<BlacksmithEventRewardIconHandler>(AnvilPicture.Owner, Template)!
                .Init(item, position, goal, index * Interval, (items.Length - index) * DepthPerIcon);
        }

        return (items.Length - 1) * Interval;
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        BlacksmithEventRewardIconHandler reward = new() { Icon = new() };
        SceneObject rays = Kit.Picture("Rays", "rays", RaysSize, color: Hue.Butter).Into(out reward.Rays);
        return Kit.Group("Anvil reward",
            rays.With(new UiSpriteAutoRotator { TargetSprite = reward.Rays, SecondsInRotation = 6 }),
            Kit.Group("Icon").With(reward.Icon)).With(reward);
    }

    private void Init(ItemInstance item, Vector3 start, Vector3 goal, float delay, int uiDepth)
    {
        Icon.Icon.EquipmentIconControl.HideEquippedFlag();
        Icon.Icon.UpdateFrom(item, forDisplay: false);
        Icon.Icon.SetClickHandler((_, _) => { });
        Icon.Icon.RefreshDepth(uiDepth);
        Rays.Depth = 1;
        Owner.Scaled(FirstScale).LocalPosition = start;
        Tween.Scale(Owner, Vector3.One, RiseSeconds, Clock.Game).After(delay);
        Tween.Move(Owner, goal, RiseSeconds, Clock.Game, Ease.Linear).After(delay);
        Run(Vanish(delay + ShownSeconds));
    }

    private IEnumerator<Wait> Vanish(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Owner.Destroy();
    }
}
