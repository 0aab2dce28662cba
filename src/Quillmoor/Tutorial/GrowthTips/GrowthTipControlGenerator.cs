namespace Quillmoor;

/// <summary>Brings the growth tips into a window that has this on one of its objects, with a tip chosen by chance.</summary>
public sealed class GrowthTipControlGenerator : SceneComponent
{
    private GrowthTipControl growthTipControl;

    protected override void Created()
    {
        growthTipControl = CommonProcedure.CreateInstance<GrowthTipControl>(GrowthTipControl.Template)!;
        CommonProcedure.SetParent(Owner, growthTipControl.Owner);
        growthTipControl.Init();
        growthTipControl.SelectRandomItem();
    }
}
