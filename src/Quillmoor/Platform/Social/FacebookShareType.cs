/*
 * Names the results that can be shared; FacebookShareButton.Init chooses its description by them.
 */
namespace Quillmoor;

public enum FacebookShareType
{
    GachaHero,
    GachaEquip,
    ItemCraftOverGrade5,
    ItemCraftSRQuality,
}
