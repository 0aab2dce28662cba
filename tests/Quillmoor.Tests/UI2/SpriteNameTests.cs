using System.Reflection;
using System.Text.RegularExpressions;
using Quillmoor.Art.Pictures;

namespace Quillmoor.Tests.UI2Tests;

/// <summary>Sprites that are set while the game runs stand in no layout, so the test of layouts never sees them.</summary>
public sealed class SpriteNameTests
{
    [Fact]
    public void TheConstantsNamePicturesOfTheirOwn()
    {
        string[] names =
        [
            .. typeof(ClientConstants).GetFields(BindingFlags.Public | BindingFlags.Static)
                .Where(field => Regex.IsMatch(field.Name, "SpriteName|^TextureName_|BackIcon")).Select(field => (string)field.GetValue(null)!),
            .. ClientConstants.AvailableGuildCountryCodes.Select(code => string.Format(ClientConstants.TextureNameFormat_CountryFlag, code)),
        ];
        Assert.True(names.Length > 40);
        Assert.Empty(names.Where(name => !Paintings.Knows(name)).ToList());
    }

    /// <summary>A name that ends in an underscore or takes a grade is only the start of one.</summary>
    [Fact]
    public void SoDoesTheCode()
    {
        string[] names =
        [
            .. Directory.EnumerateFiles(Path.Combine(Content.Folder, "..", "src", "Quillmoor"), "*.cs", SearchOption.AllDirectories)
                .SelectMany(file => Regex.Matches(File.ReadAllText(file), "\"(ui_(?:img|icon|icn|btn)_\\w+)(?<!_|grade)\"", RegexOptions.IgnoreCase))
                .Select(match => match.Groups[1].Value),
        ];
        Assert.True(names.Length > 40);
        Assert.Empty(names.Where(name => !Paintings.Knows(name)).Distinct().ToList());
    }
}
