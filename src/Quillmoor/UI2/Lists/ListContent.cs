namespace Quillmoor;

/// <summary>What lists have in common: copies of one row on an area below a scroll view.</summary>
public abstract class ListContent : SceneComponent
{
    private bool isFirst = true;

    /// <summary>The row that is copied, on an inactive object.</summary>
    public BaseListItem Item;

    /// <summary>Added to the place of every row.</summary>
    public Vector3 Offset;

    /// <summary>A drag ends with a row in the middle of the view.</summary>
    public bool IsCenterOnChild = true;

    public float CenterOnChildSpringStrength = 8;

    public Panel? Panel => View?.Panel;

    /// <summary>The view is moving to a place by itself.</summary>
    public bool IsSpringing => View is { IsSpringing: true };

    protected List<BaseListItem> Rows { get; } = [];

    protected SceneObject? Ground { get; private set; }

    protected ScrollView? View { get; private set; }

    protected override void Started() => SetUp();

    /// <summary>False if the layout lacks what a list needs.</summary>
    protected bool SetUp()
    {
        if (isFirst)
        {
            isFirst = false;
            Ground = new("AREA", Owner);
            Owner.LocalPosition = default;
            View = Owner.Parent?.Get<ScrollView>();
            if (View is null) LoggerQM.Error($"The list '{Owner.Path}' is not below a scroll view.");
            else if (Panel is null) LoggerQM.Error($"The scroll view of the list '{Owner.Path}' has no panel.");
            else View.Stopped += RaiseStopped;
            if (IsCenterOnChild && View is not null)
            {
                View.CentersOn = Ground;
                View.CenterStrength = CenterOnChildSpringStrength;
            }

            if (Item is null) LoggerQM.Error("item is Null");
        }

        return Panel is not null && Item is not null;
    }

    protected BaseListItem AddRow()
    {
        SceneObject made = Item.Owner.Clone(Ground);
        made.LocalScale = Vector3.One;
        made.Active = true;
        BaseListItem row = made.Get<BaseListItem>()!;
        Rows.Add(row);
        return row;
    }

    protected void ClearRows(int keep = 0)
    {
        foreach (BaseListItem row in Rows.Skip(keep))
            if (row.Exists()) row.Owner.Destroy();
        if (Rows.Count > keep) Rows.RemoveRange(keep, Rows.Count - keep);
    }

    protected void RaiseStopped()
    {
        for (int i = 0; i < Rows.Count; i++) Rows[i].OnStopedList();
    }
}
