export { CheckBox } from './CheckBox';
export { BasicInput, BasicInputWithLabel, DisabledTextInput } from './inputs';
export { GradientLargeButton, PrimaryColorLargeButton } from './buttons';
export { NumberFormatWithLabel } from './NumberFormatWithLabel';
export { Postcode, type PostcodeResult } from './Postcode';
export { AddressSearchSlidePopup } from './AddressSearchSlidePopup';
export { SearchBox } from './SearchBox';
