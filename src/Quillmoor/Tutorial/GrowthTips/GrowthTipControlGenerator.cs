namespace Quillmoor;

/// <summary>Brings the growth tips into a window that has this on one of its objects, with a tip chosen by chance.</summary>
public sealed class GrowthTipControlGenerator : SceneComponent
{
    protected override void Created()
    {
        GrowthTipControl tips = CommonProcedure.CreateInstance<GrowthTipControl>(GrowthTipControl.Template)!;
        CommonProcedure.SetParent(Owner, tips.Owner);
        tips.Init();
        tips.SelectRandomItem();
    }
}
