/*
 * Makes a MercenaryRequestControl usable as a list row: Build joins the two, and OnSetItemData
 * refills the control from a spec, while any other object leaves the former content.
 */
namespace Quillmoor;

public sealed class MercenaryRequestListItem : BaseListItem
{
    public MercenaryRequestControl RequestItem;

    public static SceneObject Build()
    {
        MercenaryRequestListItem row = new();
        return MercenaryRequestControl.Build("Request", hasButtons: true, out row.RequestItem).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        if (obj is MercenaryBrokerSpec spec) RequestItem.Init(spec, isAlways: false);
    }
}
