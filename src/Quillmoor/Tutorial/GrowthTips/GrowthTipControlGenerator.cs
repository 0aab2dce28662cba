namespace Quillmoor;

/// <summary>Brings the growth tips into a window that has this on one of its objects, with a tip chosen by chance.</summary>
public sealed class GrowthTipControlGenerator : SceneComponent
{
    private GrowthTipControl? tips;

    protected override void Created()
    {
        tips = CommonProcedure.CreateInstance<GrowthTipControl>(GrowthTipControl.Template)!;
        CommonProcedure.SetParent(Owner, tips.Owner);
        tips.Init();
    }

    /// <summary>The window may stay for many defeats, and more has opened by the next.</summary>
    protected override void Activated() => tips?.OfferOpened();
}
