namespace Quillmoor;

public sealed class StaminaCounter : SceneComponent
{
    public void UpdateStamina(bool timeEvent) { }
}
