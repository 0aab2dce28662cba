namespace Quillmoor;

/// <summary>A part of a window that knows its height.</summary>
public abstract class SubPanelBase : SceneComponent
{
    public int Height;

    public virtual void UpdateRepresentation() { }
}

/// <summary>Stacks parts from the top down.</summary>
public sealed class SubPanelContainer : SceneComponent
{
    public SceneObject ContentsBase;

    /// <summary>Room above the first part, from the first clearing on.</summary>
    public int InitialOffset;

    public List<SubPanelBase> SubPanelList { get; } = [];

    public int CurrentSubPanelHeight { get; private set; }

    public void ClearSubPanels()
    {
        CurrentSubPanelHeight = InitialOffset;
        foreach (SubPanelBase panel in SubPanelList) panel.Owner.Destroy();
        SubPanelList.Clear();
    }

    public void AppendSubPanel(SubPanelBase panel)
    {
        SubPanelList.Add(panel);
        panel.Owner.SetParent(ContentsBase, Keep.Scale);
        panel.Owner.LocalPosition = new(0, -CurrentSubPanelHeight, 0);
        CurrentSubPanelHeight += panel.Height;
    }
}
