/*
 * Holds the controls that a worker's icon and table row have in common and fills them from one
 * GuildWorker. The derived classes build the controls and assign the fields, with Boosts supplying
 * the acceleration mark and count. All of them must be assigned before UpdateFrom runs.
 */
namespace Quillmoor;

/// <summary>What the icon and the row of a worker both show.</summary>
public abstract class GuildWorkerFigures : BaseListItem
{
    public UITexture MascotTexture;
    public Label ReinforcePointLabel, ReinforceSpeedLabel, AccelerationCountLabel;
    public Sprite AccelerationSprite;

    protected GuildWorker Worker { get; private set; } = null!;

    public void UpdateFrom(GuildWorker worker)
    {
        Worker = worker;
        MascotTexture.ShowMascot(worker.Mascot);
        ReinforcePointLabel.Text = GuildDataManager.PointString(worker.Points);
        ReinforceSpeedLabel.Text = GuildDataManager.SpeedString(worker.Speed);
        AccelerationCountLabel.Text = $"x{worker.Accelerations}";
        // Set in either case, since an item that is filled again may still carry the mark of the
        // worker before.
        AccelerationSprite.SpriteName = worker.IsTop
            ? ClientConstants.SpriteName_AdvancedAcceleration
            : ClientConstants.SpriteName_NormalAcceleration;
    }

    protected SceneObject Boosts() => Kit.Horizontal("Boosts", 2,
        Kit.Picture("Mark", ClientConstants.SpriteName_NormalAcceleration, 24).Into(out AccelerationSprite),
        Kit.Text("Count", 19, width: 44, pivot: Pivot.Left).Into(out AccelerationCountLabel));
}
