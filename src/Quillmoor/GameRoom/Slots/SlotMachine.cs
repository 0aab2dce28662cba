namespace Quillmoor;

/// <summary>A coin that turns into a purse under the pointer.</summary>
public sealed class SlotMachine : SceneComponent, IHearsTap, IHearsHover
{
    public void OnTap() => OnHover(isOver: true);

    public void OnHover(bool isOver) => Owner.Get<Sprite>()?.SpriteName = isOver ? "cashicon" : ClientConstants.UI_SpriteName_CoinIcon;
}
