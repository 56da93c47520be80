/*
 * Numbers the two languages from 0, English being the default value.
 */
namespace Quorvane.App;

public enum ApLanguageType
{
    kEnglish = 0,
    kJapanese = 1,
}
