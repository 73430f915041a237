/*
 * Compares the language on enabling and at every Update, and changes the picture only when it
 * differs from the last one seen.
 */
namespace Quarnvale;

/// <summary>Keeps the picture of an image in the player's language.</summary>
public sealed class LocalizedRawImage : Component
{
    public RawImage? _image;
    public LocalizedTexture _texture;

    private Translation.Language _currentLanguage = (Translation.Language)(-1);

    protected override void Awake() => _image ??= GameObject.Get<RawImage>();

    protected override void OnEnable() => Refresh();

    protected override void Update() => Refresh();

    private void Refresh()
    {
        var language = Translation.LanguageGet();
        // A new _texture alone goes unnoticed here until the language changes.
        if (language == _currentLanguage)
            return;
        _currentLanguage = language;
        _image!.Picture = _texture.Get(language);
    }
}
